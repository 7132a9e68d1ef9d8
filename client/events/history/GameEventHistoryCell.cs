/*
 * Draws one past fight in the history list, whichever kind of event it comes from. Setup stores
 * the history and chooses score, challenge level and description by its concrete type. The buttons
 * are wired once in OnCreated and only publish a message with the stored history; the dialog that
 * owns the list acts on it.
 */
namespace Korvane.Town.Live.GameEvent;

public sealed class GameEventHistoryCell : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public Text questNameText = null!;
    public Text battledAtText = null!;
    public Text description = null!;
    public Node winObject = null!;
    public Node loseObject = null!;
    public GameEventBattleScore battleScore = null!;
    public GameEventQuestChallengeLevels challengeLevels = null!;
    public CommonPushButton replayButton = null!;
    public CommonPushButton detailButton = null!;
    public CommonPushButton resultDetailButton = null!;

    /// <summary>
    /// The button handlers read this at the time of the click, so after another Setup they send the
    /// new history, not the one shown before.
    /// </summary>
    IGameEventHistory model = null!;

    public void Setup(IGameEventHistory history, int raidId)
    {
        model = history;
        avatarThumbnail.Setup(new AvatarThumbnailModel
        {
            UnitId = model.QuestBannerThumbnailId, OverrideRawAssetsPath = model.OverrideQuestBannerRawAssetsPath(raidId) ?? "",
        });
        questNameText.Set(model.Name);
        battledAtText.Set(ServerDateTime.MoveToServerTimeZone(model.BattledAt));
        winObject.SetActive(model.IsWin);
        loseObject.SetActive(!model.IsWin);
        // Score and level exclude each other: a GameEventHistory with score settings shows its
        // score and gets level 0, one without them shows its level. Other types get false and 0.
        battleScore.Setup(model.HasScoreSettings && model is GameEventHistory, model.Score);
        challengeLevels.Setup(model is GameEventHistory raid && !model.HasScoreSettings ? raid.challenge_level : 0);
        description.Value = model switch
        {
            GameEventTowerHistory landing => landing.Description,
            GameEventAreaEventHistory quest => quest.Description,
            GameEventElementalEventHistory quest => quest.QuestData?.Area?.Name ?? "",
            GameEventRaidBossHistory { is_single_mode: true } => LocalizationText.Get("RaidBossHistoryCell-Description"),
            _ => "",
        };
        // A type without an arm above, or an elemental quest without an area, gives an empty text,
        // and its node is hidden.
        description.Node.SetActive(description.Value != "");
    }

    protected override void OnCreated()
    {
        detailButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new GameEventHistoryCellDetailClickMessage(model)));
        replayButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new GameEventHistoryCellReplayClickMessage(model)));
        resultDetailButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new GameEventHistoryCellResultDetailClickMessage(model)));
    }
}
