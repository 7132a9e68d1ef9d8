/*
 * Lists the characters, with an optional cell for all of them, and returns the choice when the
 * dialog closes. A tap selects at once, unless the opener gave an action; then the cell is kept
 * until a dialog closes with its primary button. The answer starts as the present selection, so
 * closing without a choice returns that.
 */
using ThumbnailType = Pellox.Common.CharacterThumbnailCellModel.ThumbnailType;

namespace Korvane.Common;

/// <summary>Lets the player choose one of the characters, or all of them.</summary>
public sealed class CommonMemberSelectDialogLayer : ViewLayer<CommonMemberSelectDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll grid = null!;

    readonly CommonMemberSelectDialogExitProperties answer = [];
    CharacterThumbnailCellMessage? inQuestion;

    public List<CharacterThumbnailCellModel> Models { get; } = [];

    protected override void InitializeOnce()
    {
        (answer.SelectCharacterId, answer.IsAllSelect) = (Properties.SelectCharacterId, Properties.IsSelectedAll);
        if (Properties.DisplayAllSelect)
            Models.Add(new(Properties.IsSelectedAll, 0, "", ThumbnailType.All));
        // A null or empty id list lets every valid character through; with ids 3 and 7, only those
        // two can appear.
        Models.AddRange(MasterDataManager.Current.Character
            .Where(row => row.IsValid && (Properties.DisplayCharacterIds is not [_, ..] ids || ids.Contains(row.Id)))
            .OrderBy(row => row.Phonetic, ReadingComparer.Instance)
            .Select(row => new CharacterThumbnailCellModel(row.Id == answer.SelectCharacterId, row.Id, row.Name, ThumbnailType.Character)));
        grid.Fill<CharacterThumbnailCell>(cell => cell.Setup(Models[cell.Index]));
        grid.Setup(Models.Count);
        TownBroker.Current.Subscribe<CharacterThumbnailCellMessage>(OnClickCell).AddTo(this);
        dialog.OnClosed.Subscribe(_ => CloseView(answer)).AddTo(this);
        dialog.Open(new(Properties.TitleLocalizeKey is [_, ..] title ? LocalizationText.Get(title) : null));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (inQuestion is { } cell && properties is PopCommonDialogProperties { ClickButtonType: ViewButtonType.Primary })
            Select(cell);
        // Cleared after any resume, so that a later, unrelated yes cannot select an old cell.
        inQuestion = null;
    }

    void OnClickCell(CharacterThumbnailCellMessage cell)
    {
        if (Properties.ClickThumbnailAction is not { } ask)
        {
            Select(cell);
            return;
        }
        // Stored before the action runs, so it is there when the answer arrives.
        inQuestion = cell;
        ask(cell);
    }

    void Select(CharacterThumbnailCellMessage cell)
    {
        (answer.SelectCharacterId, answer.IsAllSelect) = (cell.CharacterId, cell.Type == ThumbnailType.All);
        dialog.Close();
    }
}
