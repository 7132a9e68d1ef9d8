/*
 * Displays what the earn deck has gathered and routes the player to claiming, to deck editing or
 * to help. Being enabled, and each subscribed change message, leads to Refresh, which redraws from
 * the player's earn entity and decides isInAction. OnUpdate works apart from that: on a timer it
 * sends EarnInfoRequest, and the same timer, polledAt, places the walker, so clearing it both
 * brings on a new request and starts the walk afresh. Claiming begins in OnClickReceive and may
 * pass through a confirmation whose yes comes back as a broker message.
 */
namespace Korvane.Town.ProduceEarn;

/// <summary>
/// What the earn deck has gathered, and the ways to change the deck and to claim. It holds "full" at the limit, "walking" while the deck
/// earns and "locked" until the feature is open. It asks the server only while it is seen.
/// </summary>
public sealed class TokenPower : Component
{
    /// <summary>
    /// The period used when the launch setting is not at least ShortestPeriodSeconds.
    /// </summary>
    public const int UpdateTimeSpanSeconds = 120;
    public const string ReceivedViewName = "TownProduceEarnReceived";

    const int ShortestPeriodSeconds = 90;
    /// <summary>
    /// Must stay below a third of the shortest period, since WalkedAfter divides by a third minus
    /// this pause: at 90 seconds that is 30 - 5 = 25.
    /// </summary>
    const int PauseSeconds = 5;

    public CommonStageLock commonStageLockObject = null!;
    public CommonPushButton detailButton = null!;
    public CommonPushButton partySelectButton = null!;
    public Node partySelectBadge = null!;
    public CommonPushButton receiveButton = null!;
    public Text valueText = null!;
    public Gauge receiveGaugeImage = null!;
    public Text receiveGaugePercentageText = null!;
    public Text receiveLimitHourText = null!;
    public Gauge receiveLimitGaugeSlider = null!;
    public Text currentStageNumberText = null!;
    public List<Node> expectationLevelObjects = [];
    public Node multiPvpRankingBonusObject = null!;
    public CommonUnitSkeleton actionCharacter = null!;

    /// <summary>From the middle of the street to where the walker is out of sight.</summary>
    public float walkDistance = 180;

    public int voiceId;
    public string actionVoiceCueName = "";
    public string overLimitVoiceCueName = "";

    /// <summary>
    /// Unscaled time of the last request. Null means that one is due at once, as at the start and
    /// after a deck change.
    /// </summary>
    double? polledAt;
    bool isInAction;

    /// <summary>A whole number of thirds, since the walker takes one to come back in.</summary>
    public static int PeriodSeconds =>
        (LaunchInformation.UpdateTokenPowerInterval is >= ShortestPeriodSeconds and var given ? given : UpdateTimeSpanSeconds) / 3 * 3;

    static PlayerProduceEarnEntity Earn => EntityRepository.Get<PlayerProduceEarnEntity>();

    /// <summary>
    /// Read from the lock node itself, so the lock has no second flag that could disagree with what
    /// is on screen.
    /// </summary>
    bool IsUnLocked => !commonStageLockObject.Node.ActiveSelf;

    protected override void OnCreated()
    {
        RefreshOn<UpdateLockUIMessage>();
        RefreshOn<UpdateProduceStageMessage>();
        RefreshOn<UpdatePlayerEarnUnitMessage>();
        RefreshOn<UpdatePlayerEarnTokenPowerMessage>();
        RefreshOn<UpdatePlayerEarnReceiveLimitMessage>();
        Broker.Default.Subscribe<UpdatePlayerEarnDeckMessage>(_ => OnDeckChanged()).AddTo(this);
        Broker.Default.Subscribe<ProduceEarnOverLimitConfirmationClickPrimary>(message =>
        {
            // Other components pass themselves as publisher to the same confirmation, so without
            // this test their yes would open the received view from here too.
            if (message.Publisher == this)
                ViewDirector.Current.Push(ReceivedViewName);
        }).AddTo(this);
        partySelectButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("TownProduceEarnPartySelect"));
        receiveButton.OnClickUp.AddListener(OnClickReceive);
        detailButton.OnClickUp.AddListener(() => ViewDirector.Current.Push(
            "CommonHelpDialog", new CommonHelpDialogProperties { TopViewName = "TownHome", FocusType = HelpFocusType.EarnProduce }));
    }

    /// <summary>
    /// Refresh returns early while the node is inactive, so messages that arrive then change
    /// nothing; this catches up.
    /// </summary>
    protected override void OnEnabled() => Refresh();

    protected override void OnUpdate()
    {
        if (!IsUnLocked || Earn.IsEmptyDeck)
            return;
        if (polledAt is not { } then || Time.Unscaled - then >= PeriodSeconds)
        {
            // While a view is busy or tasks are queued, polledAt is left alone, so the request
            // goes out in the first free frame. The walker stands still until then.
            if (!ViewDirector.Current.IsIdle || TaskQueue.Current.HasTasks())
                return;
            polledAt = then = Time.Unscaled;
            this.Send(new EarnInfoRequest());
        }
        actionCharacter.Node.Rect.Offset = new(WalkedAfter((float)(Time.Unscaled - then)), 0);
    }

    // A pause, out at the right, and in again from the left in time for the next question.
    float WalkedAfter(float seconds)
    {
        // With a period of 120, a third is 40. The walker rests for 5 seconds, is halfway out (90
        // of 180) at 45, and reaches the full distance at 85. There the second branch takes over
        // with (85 - 120) / 35 = -1, the far left, and rises to 0 at 120. Both branches rely on
        // seconds not passing the period, which OnUpdate ensures by asking again or returning
        // first.
        var third = PeriodSeconds / 3f;
        var outward = Math.Max(0, seconds - PauseSeconds) / (2 * third);
        return MathF.Round(walkDistance * (outward < 1 ? outward : (seconds - PeriodSeconds) / (third - PauseSeconds)));
    }

    void RefreshOn<T>() => Broker.Default.Subscribe<T>(_ => Refresh()).AddTo(this);

    void Refresh()
    {
        if (!Node.ActiveInHierarchy)
            return;
        // Marks a deck that could take one more unit. With a limit of 5 and 3 units owned, a deck
        // of 2 shows the badge and a deck of 3 does not.
        partySelectBadge.SetActive(IsUnLocked && Earn.InDeckPlayerSubUnitIds.Count < Math.Min(Earn.LimitUnitCount, Earn.SubUnits.Count));
        multiPvpRankingBonusObject.SetActive(IsUnLocked && EntityRepository.Get<MultiPvpEntity>().Overview.EarnBonus > 0);
        UpdateTokenPower();
        UpdateReceiveLimit();
        UpdateExpectationLevel();
        // OnDeckChanged compares this value before and after a refresh, so it has to be set here
        // even though the state node shows the same thing.
        isInAction = IsUnLocked && Earn is { IsReceiveLimit: false, IsEmptyDeck: false };
        Node.SetState("walking", isInAction);
        if (isInAction)
            actionCharacter.Setup(voiceId);
    }

    void UpdateTokenPower()
    {
        // The cast keeps the division from dropping the fraction. The percentage is cut, not
        // rounded, so 0.996 gives 99, and from 1 upward the text switches to the full wording.
        var ratio = (float)Earn.TotalSeconds / CommonSettingType.earn_produce_total_seconds_accumulation_limit.ToValue();
        var hasPull = Earn is { TokenPower: > 0, IsEmptyDeck: false };
        valueText.Value = LocalizationText.Format(hasPull ? "busking.pull" : "busking.no_pull", Earn.TokenPower);
        receiveGaugeImage.Value = ratio;
        receiveGaugePercentageText.Value = LocalizationText.Format(ratio >= 1 ? "busking.full" : "busking.share", (int)(ratio * 100));
        Node.SetState("full", ratio >= 1);
        receiveButton.SetColor(Earn.IsReceive);
        partySelectButton.SetColor(IsUnLocked);
    }

    void UpdateReceiveLimit()
    {
        var allowance = CommonSettingType.earn_produce_total_seconds_exchange_limit.ToValue();
        // Whole hours for the text, so an allowance of 5400 seconds counts as 1, while the gauge
        // below divides the seconds themselves.
        receiveLimitHourText.Format(Earn.ReceiveLimitSeconds / 3600, allowance / 3600);
        receiveLimitGaugeSlider.Value = (float)Earn.ReceiveLimitSeconds / allowance;
    }

    void UpdateExpectationLevel()
    {
        var (tables, produce) = (MasterDataManager.Current, EntityRepository.Get<ProduceEntity>());
        var stage = IsUnLocked ? tables.ProduceStage.FirstOrDefault(produce.CurrentStageId) : null;
        var level = stage is null ? 0 : produce.GetEarnExpectationLevel(stage.Id);
        // Takes the highest step whose level has been reached. With rows at levels 0, 10 and 20
        // for steps 1, 2 and 3, a level of 15 gives step 2 and lights the first two marks. With no
        // matching row the step is 0 and the marks go dark. A locked feature counts as level 0.
        var step = tables.EarnExpectationStep.Where(row => row.Level <= level).MaxBy(row => row.Step)?.Step ?? 0;
        currentStageNumberText.Set(stage?.Name ?? LocalizationText.Get(Produce.Statistics.NoneKey));
        foreach (var (index, mark) in expectationLevelObjects.Index())
            mark.SetActive(index < step);
    }

    void OnDeckChanged()
    {
        // Only the server knows the new deck's power.
        polledAt = null;
        // Taken before Refresh overwrites it, so the greeting is spoken when the deck change
        // starts the walk, not when one walking deck replaces another. While hidden, Refresh
        // leaves the flag alone and nothing is said.
        var wasInAction = isInAction;
        Refresh();
        if (isInAction && !wasInAction)
            StartRoutine(GreetOnceSeen());
    }

    IEnumerator GreetOnceSeen()
    {
        // Puts the first idle test in a later frame, so a view change begun in the rest of this
        // frame still holds the voice back.
        yield return null;
        yield return Wait.Until(() => ViewDirector.Current.IsIdle);
        VoiceExtensions.Speak(voiceId, actionVoiceCueName);
    }

    void OnClickReceive()
    {
        // The reached limit is tested first, so its own voice and toast win over the toast about
        // the interval. In the last case a true result means that a question is open, and the
        // subscription in OnCreated carries on after a yes.
        if (Earn.IsReceiveLimit)
        {
            VoiceExtensions.Speak(voiceId, overLimitVoiceCueName);
            this.ShowLocalizedToast("TownProduceEarn-OverLimitToast");
        }
        else if (!Earn.IsReceive)
        {
            this.ShowLocalizationFormatToast(
                "CommonGlobalMenuLayer-ProduceEarnNotReceiveToast", CommonSettingType.earn_exchange_interval_seconds.ToValue() / 3600);
        }
        else if (!ProduceEarnUtility.OpenOverLimitConfirmationDialogIfNeeded(this))
            ViewDirector.Current.Push(ReceivedViewName);
    }
}
