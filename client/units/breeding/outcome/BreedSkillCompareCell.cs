/*
 * Sets a skill before the breeding beside the same place after it, and reports a click by its
 * index; the selection itself is kept elsewhere and passed in as isSelect.
 */
namespace Korvane.Town.Breed;

public sealed class BreedSkillCompareCell : VariableScrollSizeCell
{
    public CommonPushButton button = null!;
    public Text headerText = null!;
    public BreedSkillIcon beforeSkill = null!;
    public BreedSkillIcon afterSkill = null!;
    public Node beforeEmpty = null!;

    public void UpdateCell(TownBreedSkillCompareModel model, bool isSelect)
    {
        button.IsOn = isSelect;
        // An empty key hides the header instead of looking up a text.
        headerText.SetOrHide(model.HeaderLocalizationKey == "" ? null : LocalizationText.Get(model.HeaderLocalizationKey));
        beforeEmpty.SetActive(model.BeforeSkillCellModel is null);
        Show(beforeSkill, model.BeforeBattleSkill, model.BeforePassiveSkill);
        Show(afterSkill, model.AfterBattleSkill, model.AfterPassiveSkill);
    }

    /// <summary>
    /// Index is read when the click comes, so a reused cell reports its present row.
    /// </summary>
    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new SelectBreedSkillCellMessage(Index)));

    static void Show(BreedSkillIcon icon, BreedBattleSkillModel? active, BreedPassiveSkillModel? passive)
    {
        // With neither kind of skill the icon is hidden and keeps its old content.
        icon.Node.SetActive(active is not null || passive is not null);
        // If both are given, the passive skill is the one shown.
        if (passive is not null)
            icon.Setup(passive);
        else if (active is not null)
            icon.Setup(active);
    }
}
