/*
 * Lists the battle skill pairs and then the passive ones, and shows the selected pair in two
 * detail cells. The rows are kept in models, and selectNumber is an index into them that the cell
 * callback reads to mark the selected row. A SelectBreedSkillCellMessage brings the index of a new
 * row to Select.
 */
namespace Korvane.Town.Breed;

/// <summary>Every skill before and after the breeding. The chosen pair is described in full.</summary>
public sealed class TownBreedSkillCompareLayer : ViewLayer<TownBreedSkillCompareProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll list = null!;
    public MemberSkillCell beforeDetail = null!;
    public MemberSkillCell afterDetail = null!;
    public Node beforeNone = null!;
    public Node afterNone = null!;
    public float defaultHeight = 68;
    public float headerHeight = 38;

    TownBreedSkillCompareModel[] models = [];
    int selectNumber;

    protected override void OnLayerAppearOnce()
    {
        models =
        [
            .. Properties.BreedBattleSkillModels.Select((pair, index) =>
                new TownBreedSkillCompareModel(pair.Before, pair.After, index == 0 ? "unit_active_skill" : "", Properties.SubUnitId)),
            .. Properties.BreedPassiveSkillModels.Select((pair, index) =>
                new TownBreedSkillCompareModel(pair.Before, pair.After, index == 0 ? "unit_passive_skill" : "")),
        ];
        this.OpenUntilClosed(dialog);
        list.Fill<BreedSkillCompareCell>(cell => cell.UpdateCell(models[cell.Index], isSelect: cell.Index == selectNumber));
        // A row with a heading is taller: 68 + 38 = 106 with the default heights. Only the first
        // row of each kind has one.
        list.Settings.AsVariableScrollSize()!.Setup(
            models.Select(model => new Vector2(0, defaultHeight + (model.HeaderLocalizationKey == "" ? 0 : headerHeight))));
        TownBroker.Current.Subscribe<SelectBreedSkillCellMessage>(message => Select(message.Number)).AddTo(this);
        // Select would index an empty array here.
        if (models is [])
            return;
        var id = Properties.SelectSkillId;
        var asked = Array.FindIndex(models, model => model.BeforeSkillCellModel?.SkillId == id || model.AfterSkillCellModel.SkillId == id);
        // FindIndex gives -1 for an id in no row, which Max turns into the first row.
        Select(Math.Max(0, asked));
        list.ScrollToViewIndex(selectNumber, isFitToTop: true);
    }

    void Select(int number)
    {
        selectNumber = number;
        var model = models[number];
        // A forgotten passive skill arrives as its own After, so it is blanked here and afterNone
        // shows instead.
        var after = model.AfterPassiveSkill is { SkillChangeType: SkillChangeType.Forget } ? null : model.AfterSkillCellModel;
        beforeDetail.Setup(model.BeforeSkillCellModel);
        afterDetail.Setup(after);
        beforeNone.SetActive(model.BeforeSkillCellModel is null);
        afterNone.SetActive(after is null);
        list.Refresh();
    }
}
