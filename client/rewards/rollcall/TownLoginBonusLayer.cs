/*
 * Plays this sign-in's login bonuses panel by panel, or shows one campaign card again. On first
 * appearing, ListPending fills the queue from the bonuses marked as received, and NextLoginBonus
 * takes entries until a panel can be shown. Each NextLoginBonusMessage then takes the next entry,
 * and an empty queue closes the view. When a card comes in through
 * RedisplayCampaignLoginBonusProperties the queue stays empty, and the same message simply closes
 * the view.
 */
using Pellox.Town.Home;
using static Korvane.Town.LoginBonus.RollCallExtensions;

namespace Korvane.Town.LoginBonus;

/// <summary>Shows, one panel after the other, what this sign-in has brought; or one card again.</summary>
public sealed class TownLoginBonusLayer : ViewLayer
{
    public MonthlyLoginBonusTop monthlyLoginBonusTop = null!;
    public VipLoginBonusTop vipLoginBonusTop = null!;
    public MultiDayCampaignTop multiDayCampaignTop = null!;
    public OneDayCampaignTop oneDayCampaignTop = null!;
    public AvatarLargeMask avatarLargeMask = null!;
    public SpeechBubble speech = null!;

    readonly Queue<(LoginBonusStep Step, ICampaignLoginBonusModel? Card)> pending = [];

    protected override void InitializeOnce()
    {
        this.SuppressResumeResult();
        this.SuppressRankUp();
        avatarLargeMask.SetupFavorite(AvatarLargeMask.FaceType.Happy);
    }

    protected override void OnLayerAppearOnce()
    {
        var hostId = EntityRepository.Get<PlayerEntity>().FavoriteSubUnitId;
        if (MasterDataManager.Current.SubUnit.FirstOrDefault(hostId)?.Character is { } host
            && MasterDataManager.Current.VoiceHome.ChooseLine(hostId, isLogin: false) is { } line)
            speech.Show(host, line.GetCueName());
        if (Properties is RedisplayCampaignLoginBonusProperties { Model: { } card })
        {
            this.WhileShown<NextLoginBonusMessage>(_ => CloseView());
            // A card without bonus data shows no panel, so nothing would ever send the message
            // that closes the view; it is closed from here instead.
            if (!ShowCard(card, isSkipAnimation: true))
                CloseViewWhenOnTop();
            return;
        }
        this.OfferCompensation();
        this.WhileShown<NextLoginBonusMessage>(_ => NextLoginBonus());
        // The queue must be filled before the first take, because NextLoginBonus closes the view
        // when it finds nothing.
        ListPending();
        NextLoginBonus();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties) => this.CompensateIfConfirmed(properties);

    // Also when an error's notice takes the view away from below itself: the rewards are in the post already.
    protected override void OnDestroyed()
    {
        // Showing a card again is not part of the sign-in run, so it must not finish a step.
        if (View is { State: ViewState.Terminated } && Properties is not RedisplayCampaignLoginBonusProperties)
            Bonuses.FinishStep();
    }

    /// <summary>
    /// The order of the calls is the order in which the player sees the panels. Monthly and VIP
    /// entries carry no card; NextLoginBonus picks their panel by the step. A missing month record
    /// is logged and the other bonuses still play.
    /// </summary>
    void ListPending()
    {
        void Add(LoginBonusStep step, IEnumerable<ICampaignLoginBonusModel?> cards) =>
            cards.ToList().ForEach(card => pending.Enqueue((step, card)));

        Add(LoginBonusStep.Beginner, Bonuses.BeginnerLoginBonus.Where(card => card.is_received));
        Add(LoginBonusStep.OneDayCampaign, Bonuses.OneDayCampaignLoginBonus.Where(card => card.is_received));
        Add(LoginBonusStep.MultiDayCampaign, Bonuses.MultiDayCampaignLoginBonus.Where(card => card.is_received));
        Add(LoginBonusStep.Comeback, Bonuses.ComebackLoginBonus.Where(card => card.is_received));
        if (MonthRecord is null)
            Log.Error("本日対象の月ログボがありません。必須データのためmaster-dataを設定してください。");
        else if (MonthRecord.is_received)
            pending.Enqueue((LoginBonusStep.Monthly, null));
        if (Bonuses.VipLoginBonus.is_received)
            pending.Enqueue((LoginBonusStep.Vip, null));
    }

    // What the game data cannot show is passed over.
    void NextLoginBonus()
    {
        // One call may pass several entries: with a card that lacks bonus data followed by the VIP
        // entry, ShowCard returns false and the VIP panel comes up in the same call.
        while (pending.TryDequeue(out var next))
        {
            Bonuses.CurrentStep = next.Step;
            if (next.Card is { } card ? ShowCard(card, isSkipAnimation: false) : next.Step == LoginBonusStep.Vip ? ShowVip() : ShowMonth())
                return;
        }
        CloseView();
    }

    /// <summary>
    /// Turn runs before Setup, so the month panel is already active when Setup returns false; the
    /// Turn of the next entry hides it again.
    /// </summary>
    bool ShowMonth() => Turn(monthlyLoginBonusTop).Setup();

    bool ShowVip()
    {
        Turn(vipLoginBonusTop).Setup();
        return true;
    }

    bool ShowCard(ICampaignLoginBonusModel card, bool isSkipAnimation)
    {
        // Checked before Turn, so a card that cannot be shown leaves the present panel as it is.
        if (card.LoginBonus is not { } bonus)
            return false;
        // The entry has already left the queue, so a count of 0 means that this is the last one.
        // It is also 0 when a card is shown again.
        Turn<CampaignTop>(bonus.IsOneDay ? oneDayCampaignTop : multiDayCampaignTop)
            .Setup(bonus, card.Day, pending.Count == 0, isSkipAnimation);
        return true;
    }

    // Also the one that shows is hidden first, so that it comes in anew.
    T Turn<T>(T panel) where T : LoginBonusPanel
    {
        foreach (var other in (LoginBonusPanel[])[monthlyLoginBonusTop, vipLoginBonusTop, multiDayCampaignTop, oneDayCampaignTop])
            other.Node.SetActive(false);
        panel.Node.SetActive(true);
        return panel;
    }
}
