/*
 * Draws one row of a quest list and turns presses on it into messages, a dialog or a toast. Setup
 * stores the model and raid type and repaints the row from them; the click handlers, which
 * OnCreated attaches, read those two fields, so Setup must have run before a press. A press on the
 * quest or on play is merely published with the quest's id, and the list layer decides what
 * follows. The two small widgets after the cell paint the level lamps and the score grade from the
 * values Setup hands them.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>A quest. It holds the state "skips" if a press offers to skip it.</summary>
public sealed class GameEventQuestListCell : InfiniteGridCell
{
    public Text questName = null!;
    public Text description = null!;
    public Text recommendedBattlePointText = null!;
    public AvatarThumbnail avatarThumbnail = null!;
    public GameEventQuestChallengeLevels challengeLevels = null!;
    public GameEventBattleScore battleScore = null!;
    public CommonItemTypeThumbnail featureRewardItemTypeThumbnail = null!;
    public CommonPushButton questButton = null!;
    public CommonPushButton playButton = null!;
    public CommonPushButton detailButton = null!;
    public CommonPushButton lockButton = null!;
    public Node clearTag = null!;
    public Node recruitingTag = null!;
    public Node lockIcon = null!;

    IQuestListCellModel? model;
    RaidType raidType;

    public void Setup(IQuestListCellModel model, RaidType raidType, int promotionLevel, bool isSkipOn = false)
    {
        (this.model, this.raidType) = (model, raidType);
        questName.Set(model.Name);
        // The quests of a level all have the same opponent, who is portrayed beside the list.
        avatarThumbnail.Node.SetActive(model.ChallengeLevel == 0);
        avatarThumbnail.Setup(new AvatarThumbnailModel
        {
            UnitId = model.QuestBannerThumbnailId, OverrideRawAssetsPath = model.OverrideQuestBannerRawAssetsPath,
        });
        recommendedBattlePointText.Set(model.RecommendedBattlePoint);
        clearTag.SetActive(model.IsClear);
        // Both conditions are needed: with the skip switch on, a quest not yet cleared still has
        // to be played.
        Node.SetState("skips", model.IsClear && isSkipOn);
        battleScore.Setup(model.HasScoreSettings, model.Score);
        SetupFeatureReward(model, promotionLevel);

        var stage = model as TowerStageListCellModel;
        challengeLevels.Setup(model.ChallengeLevel);
        description.Node.SetActive(model.Description != "");
        description.Set(model.Description);
        recruitingTag.SetActive(model.IsRecruiting);
        // For a model that is not a tower stage the cast gives null, which matches neither
        // pattern, so the row has no lock button; the icon stays off too, because null is not
        // equal to true.
        lockButton.Node.SetActive(stage is { IsLocked: true } or { IsLockedForDisplay: true });
        lockIcon.SetActive(stage?.IsActiveLockIcon == true);
    }

    protected override void OnCreated()
    {
        questButton.OnClickUp.AddListener(OnClickQuest);
        playButton.OnClickUp.AddListener(OnClickQuest);
        detailButton.OnClickUp.AddListener(OnClickDetailButton);
        lockButton.OnClickUp.AddListener(OnClickLock);
    }

    void SetupFeatureReward(IQuestListCellModel model, int promotionLevel)
    {
        // Switched before the early return, so that a row set up again for a quest without a
        // reward does not keep the last quest's thumbnail.
        featureRewardItemTypeThumbnail.Node.SetActive(model.FeatureReward is not null);
        if (model.FeatureReward is not { } reward)
            return;
        var quantity = reward.CorrectedItemQuantity(model.CorrectionGroupId, promotionLevel);
        featureRewardItemTypeThumbnail.Setup(reward.ItemType, reward.ItemId, quantity, roundQuantity: true);
        // Both models pick this reward from those of the first clear, hence the overlay once the
        // quest is cleared.
        featureRewardItemTypeThumbnail.SetEnableOverlay(model.IsClear);
    }

    void OnClickQuest() => Broker.Default.Publish(new GameEventQuestListCellClickMessage(model!.Id));

    void OnClickDetailButton() => ViewDirector.Current.Push(
        "TownGameEventQuestInformationDialog",
        new GameEventRaidQuestInformationDialogProperties { RaidType = raidType, RaidId = model!.RaidId, QuestID = model.Id });

    void OnClickLock()
    {
        // The display lock is asked first: a stage that is also locked by another quest sends the
        // message and shows no toast. Without a stage to name, the press does nothing.
        if (model is TowerStageListCellModel { IsLockedForDisplay: true })
            Broker.Default.Publish(new GameEventQuestListCellClickLockMessage(model.Id));
        else if (model is TowerStageListCellModel { Stage.ChallengeConditionClearStageData: { } first })
            this.ShowLocalizationFormatToast("QuestListCell-TowerStageLockMessage", first.Name);
    }
}

/// <summary>A lamp for each level. Beyond the last lamp they begin again, and the widget is in the state "high".</summary>
public sealed class GameEventQuestChallengeLevels : Component
{
    public Text challengeLevelText = null!;
    public List<Node> challengeLevelImages = [];

    /// <summary>Level 0 hides it.</summary>
    public void Setup(int challengeLevel)
    {
        Node.SetActive(challengeLevel > 0);
        Node.SetState("high", challengeLevel > challengeLevelImages.Count);
        challengeLevelText.Set(challengeLevel);
        // With five lamps, level 7 gives (7 - 1) % 5 = 1: lamps 0 and 1 are lit, the other three
        // are grey, and "high" is on. Level 5 gives 4, so all are lit and "high" is off. An empty
        // list skips the loop and so the division by zero.
        foreach (var (index, lamp) in challengeLevelImages.Index())
            lamp.SetState(States.Grey, index > (challengeLevel - 1) % challengeLevelImages.Count);
    }
}

/// <summary>A grade, as the state of its name; "none" before the first win.</summary>
public sealed class GameEventBattleScore : Component
{
    public Text gradeText = null!;

    public void Setup(bool hasScore, RaidBattleScore score)
    {
        Node.SetActive(hasScore);
        Node.SetState("none", score == 0);
        // Sets the states of the other grades to false as well, so a reused row drops the grade it
        // showed before.
        foreach (var grade in Enum.GetValues<RaidBattleScore>())
            Node.SetState($"{grade}", grade == score);
        gradeText.Value = score == 0 ? "–" : $"{score}".ToUpperInvariant();
    }
}
