/*
 * Plays one battle from its opening to its result and chooses the way out. InitializeOnce builds
 * the shared context from the opening properties, then a state machine that goes from StartState
 * through ActionState to ResultState; OnUpdate ticks it once the layer has been entered. The
 * states reach the layer through the context, and the layer answers them through Broker with
 * BattleActive and SkipActionState. The way out depends on the game mode, the type of the
 * properties and the two flags that OnGvgSiteClosed sets.
 */
using Pellox.Town.Live.Gvg;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Battle;

/// <summary>The view "Battle": one battle from its opening to its result.</summary>
public sealed partial class BattleLayer : BattleLayerBase
{
    /// <summary>Leaves in mid-battle.</summary>
    public CommonPushButton closeButton = null!;

    public CommonPushButton skipButton = null!;
    public SpeedButton speedButton = null!;

    /// <summary>The curtain, which stays down until the figures are there.</summary>
    public Tween filter = null!;

    /// <summary>Hides the jump of a skip.</summary>
    public Fader fader = null!;

    /// <summary>
    /// Length of the fade back in after a skip; the fade out before it takes no time.
    /// </summary>
    public float fadeSeconds = .3f;

    StateMachine<StateContext>? fsm;
    /// <summary>
    /// Taken in InitializeOnce and given back in OnLayerExit, so rank-ups stay suppressed for the
    /// whole battle.
    /// </summary>
    Hold? rankUpHold;
    bool hasEntered;
    bool isGvgMapReturn;
    bool isGvgUpdateOwner;

    /// <summary>Between this screen and its playback only.</summary>
    public Broker Broker { get; } = new();

    /// <summary>
    /// Null until InitializeOnce has run, and Battle reads through it, so nothing may ask for the
    /// battle earlier.
    /// </summary>
    public StateContext Context { get; private set; } = null!;

    public override bool IsPlayback => true;

    IBattleResult Battle => Context.BattleResult;

    /// <summary>
    /// True rewinds the tween to its start and leaves it there; false plays it forward and only
    /// then sets up the speed button.
    /// </summary>
    public void SetFilter(bool isEnable)
    {
        filter.Node.SetActive(true);
        if (isEnable)
        {
            filter.Rewind();
            return;
        }
        filter.PlayForward();
        speedButton.Setup();
    }

    public void SetStart(int[] useCharacterIds) => startEffect.Play(Battle.GameMode, useCharacterIds);

    /// <summary>Where the result brings something, the battle can be skipped but not left.</summary>
    public void ShowButton()
    {
        // A boss battle gives isSkip true, so the skip button shows and the close button hides;
        // exactly one of the two shows after this call.
        var isSkip = Battle.GameMode is GameMode.boss or GameMode.lesson || Battle.IsBattleForEncoreEvent();
        SetButton(isClose: !isSkip, isSkip);
    }

    /// <summary>The square that this fight of the guild war was for has closed, so the way back leads to the map.</summary>
    public void OnGvgSiteClosed(bool isUpdateOwner) => (isGvgMapReturn, isGvgUpdateOwner) = (true, isUpdateOwner);

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        closeButton.OnClickUp.AddListener(OnClickClose);
        skipButton.OnClickUp.AddListener(OnClickSkip);
        InitializeResult();

        // Comes before the state machine, which is handed this context, and before any use of
        // Battle. Without a battle result the opening stops here with an exception.
        Context = new(this, Broker, battleSetting, Properties.IsPlayerAttack)
        {
            BattleLayerBase = this,
            BattleResult = Properties.BattleResult ?? throw new InvalidOperationException("There is no battle to play."),
            Reward = Properties.Reward,
            IsPlayerRight = Properties.IsSelfDefense,
        };
        // The first opponent in the forward field lends its figure; with nobody there the id is an
        // empty string.
        if (Properties.RaidType == RaidType.raid_boss)
            Context.BossSkeletonId = Context.GetAvatars(isPlayer: false, FieldType.Forward).FirstOrDefault()?.FigureId ?? "";
        fsm = new(Context);
        fsm.AddTransition<StartState, ActionState>((int)StateEventId.Action);
        fsm.AddTransition<ActionState, ResultState>((int)StateEventId.Result);
        fsm.SetStartState<StartState>();

        // A site id of 0 means that no site is known, so there is nothing to subscribe to.
        if (Battle.GameMode == GameMode.gvg && GvgSiteId != 0)
            GvgUtility.CommonSubscribe(this, GvgSiteId, OnGvgSiteClosed, isChangeBgm: false);
        rankUpHold = this.SuppressRankUp();
        SetButton(isClose: false, isSkip: false);
        SetFilter(true);
    }

    protected override void OnLayerEnter()
    {
        base.OnLayerEnter();
        hasEntered = true;
    }

    protected override void OnLayerAppear() => Engine.Broker.Default.Publish(new GlobalHeaderButtonsActiveMessage(false));

    protected override void OnLayerExit()
    {
        rankUpHold?.Dispose();
        // Time.Scale is static, so a speed chosen for the battle would carry over into the next
        // view.
        Time.Scale = 1;
        var town = Engine.Broker.Default;
        if (Battle.GameMode != GameMode.gvg)
        {
            town.Publish(new GlobalHeaderButtonsActiveMessage(true));
            return;
        }
        town.Publish(new GlobalMenuButtonActiveMessage(true));
        town.Publish(new GlobalHeaderHelpButtonActiveMessage(true));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The running state begins its routine anew on true and stops it on false.
        Broker.Publish(new BattleActive(true));
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Broker.Publish(new BattleActive(false));
    }

    protected override void OnUpdate()
    {
        if (hasEntered)
            fsm?.Tick();
    }

    void SetButton(bool isClose, bool isSkip)
    {
        closeButton.Node.SetActive(isClose);
        skipButton.Node.SetActive(isSkip);
    }

    void OnClickSkip()
    {
        // The cover goes up before the message is sent, so the jump happens behind it.
        fader.FadeOut(0, () => fader.FadeIn(fadeSeconds));
        Broker.Publish(new SkipActionState());
    }

    void OnClickClose()
    {
        // The order matters: a raid that was opened with other properties than
        // RaidBattleProperties falls through to the later branches.
        if (Battle.GameMode is GameMode.boss or GameMode.lesson)
            ViewDirector.Replace("TownProduce");
        else if (Battle.GameMode == GameMode.raid && Properties is RaidBattleProperties raid)
            CloseRaid(raid);
        else if (isGvgMapReturn)
            CloseTo("TownGvgMap", isGvgUpdateOwner ? new PopAutoCloseProperties { UpdateOwnerSiteId = GvgSiteId } : null);
        else
            CloseView(new PopBattleProperties());
    }

    /// <summary>
    /// Falls back to 0 when there is no guild war entity or it holds no battle.
    /// </summary>
    static int GvgSiteId => EntityRepository.Get<GvgEntity>()?.BattleInfo?.Site.Id ?? 0;

    void CloseRaid(RaidBattleProperties raid)
    {
        var answer = new PopRaidBattleProperties
        {
            BattleResponse = raid.BattleResponse,
            OverrideLeftPlayerName = raid.OverrideLeftPlayerName,
            OverrideLeftPlayerProfile = raid.OverrideLeftPlayerProfile,
            RightPlayerName = raid.RightPlayerName,
            OverrideThumbnailInfo = raid.OverrideThumbnailInfo,
        };
        // With no challenges left, no unlimited play and no preparation room to stay in, the way
        // leads to the event's top; with 2 left it is a plain close.
        if (raid.HasRemainingChallengeCount || raid.IsStayPreparationRoom)
            CloseView(answer);
        else
            CloseTo("TownGameEventTop", answer);
    }

    void CloseTo(string viewName, Properties? answer)
    {
        // When the named view cannot be popped to, the view simply closes with the same answer.
        if (!ViewDirector.PopTo(viewName, includes: false, answer))
            CloseView(answer);
    }
}
