/*
 * Fills a reusable grid row from one stage and turns its buttons into messages and dialogs. Setup
 * stores the stage and its lock targets first; the listeners, added once in OnCreated, read these
 * fields at the moment of a tap, so a reused row acts for the stage it shows now. Setup ends with
 * ShowPrizeAndMate, where the clear reward and a guild member share one place and a routine fades
 * between them if both exist.
 */
namespace Korvane.Town.Produce;

/// <summary>One stage of the list. "on" while it is playing, "locked" until it is open, "roomy" without prize and mate.</summary>
public sealed class StageCell : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public CommonPushButton avatarThumbnailButton = null!;
    public Text lvText = null!;
    public Text stageNumberText = null!;
    public DropItemStrip drops = null!;
    public ScrollArea thumbnailScroll = null!;
    public Node rareDropLabel = null!;
    public CommonPushButton selectButton = null!;
    public CommonPushButton challengeButton = null!;
    public CommonPushButton skipButton = null!;
    public CommonPushButton detailButton = null!;
    public CommonPushButton stageLockButton = null!;
    public CommonLock commonLock = null!;
    public CanvasGroup missionCanvasGroup = null!;
    public CommonItemTypeThumbnail missionRewardThumbnail = null!;
    public CanvasGroup guildMemberCanvasGroup = null!;
    public MarqueeText guildMemberNameText = null!;
    public ProfileThumbnail guildMemberProfileThumbnail = null!;
    public CommonPushButton guildMemberButton = null!;
    public float canvasGroupFadeDuration = 0.15f;
    public float canvasGroupFadeWaitDuration = 4;

    /// <summary>
    /// Holds the running fade, which has to stop before the row is filled for another stage, or it
    /// would go on blending by the old one.
    /// </summary>
    readonly RoutineSlot takingTurns = new();
    ProduceStageData stageData = null!;
    FunctionUnlockData[] lockTargets = [];

    /// <summary>
    /// A reward counts until the stage is cleared. StageList places its mission marker by the same
    /// test.
    /// </summary>
    public static bool HasMissionReward(ProduceStageData stage) => stage is { MissionReward: not null, IsCleared: false };

    /// <param name="lockTargets">The features that its first clear opens.</param>
    public void Setup(ProduceStageData stage, FunctionUnlockData[] lockTargets, bool isSelect, bool isEnableSkip)
    {
        (stageData, this.lockTargets) = (stage, lockTargets);
        Node.SetState(States.On, isSelect);
        Node.SetState(States.Locked, !stage.IsUnlocked);
        stageNumberText.Set(stage.Name);
        if (stage.TopNpcData is { } npc)
        {
            avatarThumbnail.Setup(
                new AvatarThumbnailModel { UnitId = npc.ThumbnailId, WeaponType = npc.WeaponType, ElementType = npc.ElementType });
            lvText.Set(npc.Level);
        }
        // Skipping needs the mode and an earlier clear: with the mode on, a stage not yet cleared
        // still offers the challenge button.
        var isSkip = isEnableSkip && stage.IsCleared;
        skipButton.Node.SetActive(isSkip);
        challengeButton.Node.SetActive(!isSkip);
        selectButton.IsOn = isSelect;
        stageLockButton.Node.SetActive(lockTargets.Length > 0);
        // The lock names the stage before this one: number 12 asks for stage 11.
        if (!stage.IsUnlocked)
            commonLock.Setup(CommonStageLock.StageName(stage.Number - 1));

        // The equipment symbol appears just when clearing rewards equipment, and a locked stage
        // makes the whole strip non-interactive.
        drops.Setup(stage.DropItems, stage.IsClearRewardEquipment ? stage.EquipmentThumbnailSettingData : null, stage.IsUnlocked);
        // Otherwise a reused row would keep the position to which the former stage's drops were
        // scrolled.
        thumbnailScroll.Position = default;
        rareDropLabel.SetActive(stage.DropItems.Any(drop => drop.RarityType == ProduceDropRarityType.high));
        ShowPrizeAndMate();
    }

    protected override void OnCreated()
    {
        selectButton.OnClickUp.AddListener(() => Select(Constants.ProduceType.Stage, isSkip: false));
        challengeButton.OnClickUp.AddListener(() => Select(Constants.ProduceType.Boss, isSkip: false));
        skipButton.OnClickUp.AddListener(() => Select(Constants.ProduceType.Boss, isSkip: true));
        stageLockButton.OnClickUp.AddListener(TellWhatItOpens);
        avatarThumbnailButton.OnClickUp.AddListener(() => ViewDirector.Current.Push(
            "TownProduceNpcListDialogLayer", new TownProduceNpcListDialogProperties { NpcDeckId = stageData.LoadNpcDeckId }));
        detailButton.OnClickUp.AddListener(() => ViewDirector.Current.Push(
            "TownProduceStageDetailDialog", new TownProduceStageDetailDialogProperties { StageId = stageData.Id }));
        guildMemberButton.OnClickUp.AddListener(() => ViewDirector.Current.Push(
            "TownProduceGuildMemberList", new ProduceGuildMemberListProperties { ProduceStageId = stageData.Id }));
    }

    void Select(Constants.ProduceType type, bool isSkip) => Broker.Default.Publish(new SelectStageCell(type, stageData.Id, isSkip));

    /// <summary>
    /// Lists the features one to a line, below the heading.
    /// </summary>
    void TellWhatItOpens()
    {
        var names = lockTargets.Select(target =>
            LocalizationText.Format("StageCellStageLock-LockToastFormat", LocalizationText.Get(target.LocalizationKey)));
        this.ShowToast(LocalizationText.Get("StageCellStageLock-LockToastTop") + string.Join('\n', names));
    }

    // The two share one place.
    void ShowPrizeAndMate()
    {
        takingTurns.Stop();
        var prize = HasMissionReward(stageData) ? stageData.MissionReward : null;
        // The member with the most battle points stands for all on this stage; with nobody there,
        // MaxBy gives null.
        var mate = TownProduceGuildMemberListLayer.MembersOn(stageData.Id).MaxBy(member => member.deck_total_battle_point);
        missionCanvasGroup.Node.SetActive(prize is not null);
        guildMemberCanvasGroup.Node.SetActive(mate is not null);
        Node.SetState("roomy", prize is null && mate is null);
        if (prize is not null)
            missionRewardThumbnail.Setup(prize.ItemType, prize.ItemId, prize.Quantity);
        if (mate is not null)
        {
            guildMemberNameText.Set(mate.name);
            guildMemberProfileThumbnail.SetupProfile(mate);
        }
        // The prize comes first if there is one. With neither, both nodes are inactive and the
        // share has no visible effect.
        Blend(mateShare: prize is null ? 1 : 0);
        // With one of the two missing there is nothing to alternate, and the blend above is final.
        if (prize is not null && mate is not null && Node.ActiveInHierarchy)
            takingTurns.Start(this, TakeTurns());
    }

    /// <summary>
    /// Runs until takingTurns is stopped. Starting from the prize, it waits 4 seconds by default
    /// and then fades for 0.15: at frames of 0.05 seconds the share goes 1/3, 2/3, 1. The cap at 1
    /// makes each fade end on exactly one picture, and the next round goes the other way.
    /// </summary>
    IEnumerator TakeTurns()
    {
        for (var isMateNext = true; ; isMateNext = !isMateNext)
        {
            yield return Wait.Seconds(canvasGroupFadeWaitDuration);
            for (var share = 0f; share < 1;)
            {
                share = Math.Min(1, share + Time.UnscaledDelta / canvasGroupFadeDuration);
                Blend(isMateNext ? share : 1 - share);
                yield return null;
            }
        }
    }

    /// <summary>
    /// Taps go to the picture that is more than half visible; at exactly 0.5 neither takes them, so
    /// the two never compete for one tap.
    /// </summary>
    void Blend(float mateShare)
    {
        (guildMemberCanvasGroup.Alpha, missionCanvasGroup.Alpha) = (mateShare, 1 - mateShare);
        (guildMemberCanvasGroup.BlocksRaycasts, missionCanvasGroup.BlocksRaycasts) = (mateShare > 0.5f, mateShare < 0.5f);
    }
}
