/*
 * Leads a draw from its play to the finished result page. Show or a draw from this page calls
 * PlayEffect, which clears the last result, lays out hidden cards and starts the animation; a
 * message from its timeline then starts Deal. Deal running out, or a skip through EndPlay, ends in
 * ShowResultUI, which fills the page and starts the notices. The result and its progress live in
 * Properties, from which a rebuilt layer restores the page. Refresh returns all of it to the empty
 * state and must come before a new result is stored.
 */
using Korvane.Town.Gacha.Messages;
using Korvane.Town.Gacha.Result;
using Korvane.Town.Member;
using Korvane.Town.Member.Top;

namespace Korvane.Town.Gacha;

/// <summary>What a draw has brought: first as a play, then as cards. It lies over the top screen, in the same view.</summary>
public sealed partial class TownGachaResultLayer : TownGachaLayerBase<TownGachaResultProperties>
{
    const int IconSeChannel = 2;
    /// <summary>
    /// The sound steps with the number of cards up to this limit: 3 cards play GachaIconCount1 + 2,
    /// while 12 cards play GachaIconCount1 + 9.
    /// </summary>
    const int MostIconsWithASound = 10;
    const int IconsInARow = 5;

    public Node contentRoot = null!;
    public Text titleText = null!;
    public GachaResultAnimation gachaResultAnimation = null!;
    public GachaResultUIParts gachaResultUI = null!;
    public Grid gachaResultIconPositions = null!;
    [Below, Prototype] public GachaResultIcon templateGachaResultIcon = null!;
    public float dealSeconds = .11f;

    /// <summary>How long the cards lie free before a sheet comes over them, unless the player has skipped.</summary>
    public float lookSeconds = .8f;

    /// <summary>Stands beside the card of a performer who was called alone.</summary>
    public PerformerFigure soloist = null!;

    /// <summary>Holds the soloist. It is off until the play covers it, or it would give them away.</summary>
    public Node limelight = null!;

    /// <summary>Both buttons that hurry the play.</summary>
    public Node skipRoot = null!;

    public CommonPushButton skipButton = null!;
    public CommonPushButton skipScreenButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton troupeButton = null!;

    readonly List<GachaResultIcon> gachaResultIcons = [];
    Routine dealing = Routine.Ended;
    /// <summary>
    /// Held from the start of a play until ShowResultUI or Refresh disposes it.
    /// </summary>
    IDisposable? presenting;

    protected override GachaSceneType GachaSceneType => GachaSceneType.Result;
    protected override DetailModelBase? SelectDetailModel => ResultModel?.DetailModel;
    protected override GachaPickupType GachaPickupType => Properties.GachaPickupType;

    protected override GachaPaymentItemInfo? LastPaid => ResultModel?.PaidWith;

    ResultModel? ResultModel => Properties.ResultModel;

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        contentRoot.SetActive(false);
        gachaResultAnimation.FetchMovie();
        skipButton.OnClickUp.AddListener(SkipAll);
        skipScreenButton.OnClickUp.AddListener(SkipSingle);
        closeButton.OnClickUp.AddListener(Close);
        troupeButton.OnClickUp.AddListener(OpenTroupe);
        gachaResultUI.bonusConfirmButton.OnClickUp.AddListener(PushBonusConfirmDialog);
        OnBackKey(skipButton, SkipAll);
        OnBackKey(closeButton, Close);
        On<ShowGachaResultMessage>(Show);
        // The animation sends this when it covers the top, also when skipped, so the soloist
        // appears on either path.
        On<GachaTopDisableMessage>(_ => limelight.SetActive(Node.HasState("solo")));
        // The handle is kept so that a skip can stop the dealing, and SkipSingle can tell whether
        // it has begun.
        On<GachaResultIconSeMessage>(_ => dealing = RoutineRunner.Run(Deal(), this));
        On<ChangedFreeTimeMessage>(message =>
        {
            // Fetches new details only when the finished result is on view; during a play the page
            // is not yet filled.
            if (message.CurrentGachaScene == GachaSceneType.Result && Properties.IsEffectEnd && SelectDetailModel is { } detail)
                RequestGachaDetail(detail.GachaType, Properties.MenuId, OnRequestGachaDetail, OnErrorResponse);
        });
    }

    // A layer that is built anew shows its result as it was left.
    protected override void OnLayerAppearOnce()
    {
        if (ResultModel is not { } result)
            return;
        // PlayEffect clears hasNotified through Refresh, so the flag is set after it, and before
        // SkipAll reaches ShowResultUI. In any other order the notices would come a second time.
        PlayEffect(result, isHalfWay: true);
        hasNotified = true;
        SkipAll();
    }

    /// <summary>
    /// While the play is running, the base class's work on return is left out.
    /// </summary>
    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        if (Properties.IsEffectEnd)
            base.OnFinishResumeAnimationFrom(viewName, properties);
    }

    protected override void OnClickGacha(ClickGachaMessage message)
    {
        if (!YieldsToNextDay())
            base.OnClickGacha(message);
    }

    /// <summary>
    /// The player is already at the result, so the play starts from its halfway point and without
    /// the movie.
    /// </summary>
    protected override void OnGachaExecuted(ResultModel result) => PlayEffect(result, isHalfWay: true);

    protected override void OnOutOfTermError() => Close();

    protected override void OnSharedBoxesChanged() => Close();

    /// <summary>
    /// Does nothing without a result. It is called at the end of a play and again when newer
    /// details arrive, so it must stand repetition.
    /// </summary>
    protected override void UpdateUI()
    {
        if (ResultModel is not { DetailModel: var detail } result)
            return;
        UpdatePaymentModels(detail);
        gachaResultUI.Setup(result, GachaPickupType);
        couponButton.SetUp(detail);
        troupeButton.Node.SetActive(result.Rewards.Any(reward => reward.Item.Type == ItemType.sub_unit_fragment));
    }

    /// <summary>
    /// Properties are filled before PlayEffect, because the title depends on the pickup type.
    /// </summary>
    void Show(ShowGachaResultMessage message)
    {
        var group = message.MenuGroup;
        (Properties.MenuId, Properties.GachaPickupType, Properties.EndAt) = (group.id, group.GachaPickupType, group.EndAt);
        Properties.IsCheckedConfirmation = message.IsCheckedConfirmation;
        PlayEffect(message.ResultModel, isHalfWay: false);
        if (message.IsEffectAllSkip)
            SkipAll();
    }

    void PlayEffect(ResultModel result, bool isHalfWay)
    {
        // Must come first: it sets Properties.ResultModel to null, which would wipe the new result
        // if the order were turned.
        Refresh();
        Properties.ResultModel = result;
        presenting = ClearTheStage();
        contentRoot.SetActive(true);
        // SkipAll does nothing while this is off, so it has to be on before the check for empty
        // rewards below.
        skipRoot.SetActive(true);
        ShowHouse(result);
        // Ten rewards give 5 columns and so two rows, three give 3, and none still gives 1.
        gachaResultIconPositions.ColumnCount = Math.Clamp(result.Rewards.Length, 1, IconsInARow);
        gachaResultIconPositions.Node.SetState("alone", result.Rewards.Length == 1);
        foreach (var reward in result.Rewards)
        {
            gachaResultIcons.Add(templateGachaResultIcon.Copy(gachaResultIconPositions.Node));
            gachaResultIcons[^1].Setup(reward);
        }
        gachaResultAnimation.Play(result.Rewards, isHalfWay);
        // Without cards there is nothing to play, so the page opens at once.
        if (result.Rewards is [])
            SkipAll();
    }

    void ShowHouse(ResultModel result)
    {
        // The first match wins: a non-genesis shared box keeps its own title even for a single
        // reward, and equipment goes before the title for one card.
        var titleKey = result switch
        {
            { DetailModel: SharedBoxGachaDetailModel { IsGenesisGacha: false } } => "tombola.result",
            _ when GachaPickupType == GachaPickupType.equipment => "gacha.result.props",
            { Rewards: [_] } => "gacha.result.one",
            _ => "gacha.result",
        };
        titleText.Value = LocalizationText.Format(titleKey, result.Rewards.Length);
        // Set only when the sole reward is a fragment; a lone item of another type gets no figure
        // beside it.
        var alone = result.Rewards is [{ Item: { Type: ItemType.sub_unit_fragment } stubs }] ? stubs : null;
        limelight.SetActive(false);
        Node.SetState("solo", alone is not null);
        if (alone is not null)
            soloist.Setup(alone.Id);
    }

    // The rare ones last.
    IEnumerator Deal()
    {
        (SeType.GachaIconCount1 + Math.Clamp(gachaResultIcons.Count, 1, MostIconsWithASound) - 1).Play(IconSeChannel);
        // The sort is stable, so cards of equal effect are dealt in the order of the rewards.
        foreach (var icon in gachaResultIcons.OrderBy(icon => icon.Reward.EffectType))
        {
            icon.PlayEffect();
            yield return Wait.Seconds(dealSeconds);
        }
        // The last cards may still be moving after the final pause, and the page waits for them.
        yield return Wait.While(() => gachaResultIcons.Exists(icon => icon.IsPlaying));
        ShowResultUI(lookSeconds);
    }

    // The sound that counts the cards is heard to its end.
    void SkipSingle()
    {
        // Once cards are being dealt, a tap finishes all of them. Before that it fades the sounds
        // and asks the running timeline to skip ahead.
        if (dealing.IsRunning)
        {
            EndPlay();
            return;
        }
        FadeOutSounds();
        Broker.Default.Publish(new SkipTimelineMessage());
    }

    void SkipAll()
    {
        // The skip root is on just while a play runs, so a second press or a late back key changes
        // nothing.
        if (!skipRoot.ActiveSelf || ResultModel is null)
            return;
        FadeOutSounds();
        EndPlay();
    }

    void EndPlay()
    {
        // Dealing stops first, or the routine would go on to replay cards that SkipEffect has
        // already finished.
        dealing.Stop();
        gachaResultIcons.ForEach(icon => icon.SkipEffect());
        ShowResultUI(noticesAfterSeconds: 0);
    }

    /// <summary>
    /// Both endings meet here, the natural one from Deal and the hurried one from EndPlay. The page
    /// is filled before the cards are told to show their marks.
    /// </summary>
    void ShowResultUI(float noticesAfterSeconds)
    {
        // Called after a natural end too, as it stops whatever still runs and makes sure the top
        // is covered.
        gachaResultAnimation.Skip();
        skipRoot.SetActive(false);
        (Properties.IsEffectEnd, Properties.CurrentGachaSceneType) = (true, GachaSceneType.Result);
        gachaResultUI.Node.SetActive(true);
        UpdateUI();
        TownBroker.Current.Publish(new EnableIconInfoMessage());
        Broker.Default.Publish(new FinishResultEffectMessage());
        presenting?.Dispose();
        // Notices run once for each result, since Refresh alone clears the flag.
        if (!hasNotified)
            notifying = RoutineRunner.Run(Notify(ResultModel!, noticesAfterSeconds), this);
    }

    void OnRequestGachaDetail(DetailModelBase[] details)
    {
        // The answer may come after the result was closed, and is then dropped.
        if (ResultModel is not { DetailModel: var older } result)
            return;
        // Matched by menu item id, because the answer can hold several details. Without a match
        // the older one stays on the page.
        if (Array.Find(details, detail => detail.MenuItemId == older.MenuItemId) is not { } newer)
        {
            Log.Error($"更新対象のガチャ詳細がありません MenuItemId {older.MenuItemId}");
            return;
        }
        // The player's choices are carried over before the exchange, so UpdateUI already draws
        // with them.
        newer.TakeOverChoices(older);
        result.DetailModel = newer;
        UpdateUI();
    }

    /// <summary>The troupe opens on the finest of the newcomers, or else of all who came.</summary>
    void OpenTroupe()
    {
        var troupe = EntityRepository.Get<PlayerUnitEntity>().SubUnits;
        // Compares IsSpecial first and the effect second, so a newcomer with a plain look goes
        // before an epic one already known. Without fragments the result is null, no unit matches,
        // and null is passed on.
        var finest = ResultModel?.Rewards.Where(reward => reward.Item.Type == ItemType.sub_unit_fragment)
            .MaxBy(reward => (reward.IsSpecial, reward.EffectType));
        ViewDirector.Replace(
            "TownMember", TownMemberProperties.On(troupe.FirstOrDefault(unit => unit.character.unit_id == finest?.Item.Id)));
    }

    void Close()
    {
        // Guards against a second close, which would publish the message to the top screen again.
        if (ResultModel is null)
            return;
        Refresh();
        contentRoot.SetActive(false);
        // MenuId is still valid here, as Refresh does not reset it.
        TownBroker.Current.Publish(new GachaTopEnableMessage(Properties.MenuId));
    }

    /// <summary>
    /// Used before a new play and on closing. The routines stop before the cards are destroyed,
    /// since Deal and its wait still use them.
    /// </summary>
    void Refresh()
    {
        dealing.Stop();
        notifying.Stop();
        presenting?.Dispose();
        gachaResultIcons.ForEach(icon => icon.Node.Destroy());
        gachaResultIcons.Clear();
        gachaResultUI.Node.SetActive(false);
        HideWallet();
        (Properties.ResultModel, Properties.IsEffectEnd, hasNotified) = (null, false, false);
    }
}
