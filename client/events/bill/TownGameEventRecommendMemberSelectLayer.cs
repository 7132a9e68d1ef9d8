/*
 * Fills a scroll with the event's Headliners and returns the chosen id in answer, which is preset
 * with the incoming id. A click either chooses at once or, when ClickThumbnailAction is given,
 * runs that instead; a confirm view may then come back through OnLayerResumeFrom, where Normal1
 * completes the choice. Choose just sets the id and closes the dialog, and OnClosed sends the
 * answer.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The Grand Bill's Headliners, of whom one is chosen. Without a choice it answers with the one that it was opened with.</summary>
public sealed class TownGameEventRecommendMemberSelectLayer : ViewLayer<GameEventRecommendMemberSelectProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;

    readonly GameEventRecommendMemberSelectExitProperties answer = new();
    RaidRankingEventBestCharacterData[] headliners = [];
    RaidRankingEventBestCharacterData? clicked;

    protected override void InitializeOnce()
    {
        answer.SelectRecommendCharacterId = Properties.SelectCharacterId;
        headliners = MasterDataManager.Current.RaidRankingEventBestCharacter.AllWith(row => row.RankingEventId, Properties.RankingEventId);
        scroll.Fill<GameEventRecommendMemberSelectCell>(cell =>
            cell.Setup(headliners[cell.Index], headliners[cell.Index].Id == Properties.SelectCharacterId, OnClick));
        scroll.Setup(headliners.Length);
        dialog.OnClosed.AddListener(() => CloseView(answer));
        dialog.Open(new(LocalizationText.Get(Properties.TitleLocalizeKey)));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // OnClick sets clicked before the action runs, so a confirmation that follows a click
        // finds it filled. Another button leaves the list open.
        if (properties is PopGameEventRecommendMemberConfirmProperties { ClickButtonType: ButtonType.Normal1 })
            Choose(clicked!);
    }

    void OnClick(RaidRankingEventBestCharacterData headliner) => (Properties.ClickThumbnailAction ?? Choose)(clicked = headliner);

    void Choose(RaidRankingEventBestCharacterData headliner)
    {
        answer.SelectRecommendCharacterId = headliner.Id;
        dialog.Close();
    }
}

public sealed class GameEventRecommendMemberSelectCell : InfiniteGridCell
{
    public AvatarLargeMask portrait = null!;
    public Text nameText = null!;
    public CommonPushButton button = null!;

    Action? onClick;

    public void Setup(RaidRankingEventBestCharacterData headliner, bool isSelected, Action<RaidRankingEventBestCharacterData> choose)
    {
        // Replaced at each Setup, while the button's listener is added once in OnCreated, so a
        // cell that is set up again calls for its present Headliner, and once per click.
        onClick = () => choose(headliner);
        portrait.Setup(headliner.ToSubUnitId());
        nameText.Value = headliner.DisplayName;
        button.IsInteractable = !isSelected;
        button.SetColor(true);
        button.SetStateOn(isSelected, isIgnoreEvent: true);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => onClick?.Invoke());
}
