/*
 * Sells the bonuses of a ranking event until their time runs out. Setup must come first: it takes
 * the offer from the event, ties buttons to bonuses in order, and starts the clock and the watch
 * on the purse. A tap goes to Choose, which refuses, asks, buys or leads to the shop. Payment in
 * hime is confirmed in a dialog, whose answer has to be handed back through
 * ResumeFromCommonCoinConfirmDialog. A purchase ends with the event updated and OnBonusActivated
 * called.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The winds that are on offer, with their prices and the time that is left to choose.</summary>
public sealed class GameEventPresentChanceMain : Component
{
    public Text timeText = null!;
    [Below] public List<GameEventPresentChancePresentButton> presentButtons = [];

    GameEventRaidInfo gameEvent = null!;
    RaidRankingEventPresentBonusData[] bonuses = [];
    /// <summary>
    /// The bonus the dialog was opened for; the dialog's answer brings only yes or no.
    /// </summary>
    RaidRankingEventPresentBonusData? askedAbout;
    DateTimeOffset expireAt;

    public Action<GameEventPresentChance>? OnBonusActivated { get; set; }

    /// <summary>
    /// The last instant still counts: with an end at 12:00:00, a choice at exactly 12:00:00 is not
    /// yet refused as late.
    /// </summary>
    bool IsExpired => expireAt < ServerDateTime.Now;

    /// <summary>The wind would blow for nobody.</summary>
    bool IsOutOfTries => !gameEvent.HasRemainsChallengeCount;

    /// <summary>False if the event has no such stall.</summary>
    public static bool OpenRankingShop(Component sender, IGameEventExternalLink? link)
    {
        if (link is not IRankingEventExternalLink { RankingShopMenuId: not 0 and var menuId })
            return false;
        // The link does not say in which of the two shops its stall stands.
        ShopMenuType[] shops = [ShopMenuType.shop, ShopMenuType.exchange];
        if (CommonStageLock.Admits(sender, StageLocks.ExchangeShop))
            ViewDirector.Current.Push("TownShopTop", new ShopTopProperties { MenuTypes = shops, FirstSelectMenuId = menuId });
        // Also true when the stage lock has kept the shop shut, so Choose adds no toast about
        // missing items of its own.
        return true;
    }

    public void Setup(GameEventRaidInfo gameEvent)
    {
        (this.gameEvent, bonuses, expireAt) = (gameEvent, gameEvent.present_chance.PresentBonuses, gameEvent.present_chance.ExpireAt);
        if (bonuses.Length > presentButtons.Count)
            Log.Error("presentButtonsの数が足りていません。インスペクターにアタッチしてください。");
        // Zip stops at the shorter list: of four bonuses on three buttons the fourth is left out.
        foreach (var (button, bonus) in presentButtons.Zip(bonuses))
            button.button.OnClickUp.AddListener(() => Choose(bonus));
        Purse.Changes.Subscribe(_ => ShowButtons()).AddTo(this);
        Timers.Every(1, ShowTime, atOnce: true).AddTo(this);
        ShowButtons();
    }

    public void ShowWalletBar() => Broker.Default.Publish(new ActiveWalletBar(IsActive: true,
    [
        .. bonuses.Where(IsSoldInTheShop).Take(1).Select(bonus => new WalletItem(bonus.ItemType, bonus.ItemId)),
        new(ItemType.hime),
        new(ItemType.money),
    ]));

    public void ResumeFromCommonCoinConfirmDialog(bool isConfirmed)
    {
        // Time runs on while the dialog is open, so the end is checked again; a player who says no
        // gets no toast.
        if (isConfirmed && askedAbout is { } bonus && !RefusesAsExpired())
            Buy(bonus);
    }

    static bool IsSoldInTheShop(RaidRankingEventPresentBonusData bonus) => bonus.ItemType is ItemType.medal or ItemType.consumable_item;

    void ShowButtons()
    {
        foreach (var (index, button) in presentButtons.Index())
            button.Setup(bonuses.ElementAtOrDefault(index));
    }

    void ShowTime()
    {
        var left = IsExpired ? TimeSpan.Zero : expireAt - ServerDateTime.Now;
        timeText.FormatLive(left.Minutes, left.Seconds);
        // The colour is only a hint; Choose checks both conditions again at the tap and tells the
        // player which one stands in the way.
        foreach (var button in presentButtons)
            button.button.SetColor(!IsExpired && !IsOutOfTries);
    }

    bool RefusesAsExpired()
    {
        if (IsExpired)
            this.ShowLocalizedToast("GameEventPresentChance_Main-ExpiredToast");
        return IsExpired;
    }

    /// <summary>
    /// The order matters: lateness and tries come before any talk of payment. A price in hime goes
    /// to the dialog without a look at the purse here. Medals that fall short lead to the stall,
    /// and only a currency that is not sold there, or an event without a stall, ends in the toast.
    /// </summary>
    void Choose(RaidRankingEventPresentBonusData bonus)
    {
        if (RefusesAsExpired())
            return;
        if (IsOutOfTries)
            GameEventChallengeCountUtility.ShowChallengeCountShortenToast();
        else if (bonus.ItemType == ItemType.hime)
            AskAbout(bonus);
        else if (bonus.IsSufficientItem)
            Buy(bonus);
        else if (!IsSoldInTheShop(bonus) || !OpenRankingShop(this, gameEvent.GetExternalLink()))
            this.ShowLocalizationFormatToast("InsufficientItem", bonus.ItemType.ToName(bonus.ItemId));
    }

    void AskAbout(RaidRankingEventPresentBonusData bonus)
    {
        askedAbout = bonus;
        ViewDirector.Current.Push("CommonCoinConfirmDialog", new CommonCoinConfirmDialogProperties
        {
            ConfirmMessage = LocalizationText.Format("TownGameEventPresentChanceLayer-ConfirmMessage", bonus.ItemQuantity),
            Quantity = bonus.ItemQuantity,
            EndAt = expireAt,
            IsSetPeriodValueLocalization = true,
            PeriodTitleLocalization = "wind.lasts",
            PeriodValueLocalization = "wind.minutes",
        });
    }

    void Buy(RaidRankingEventPresentBonusData bonus) => this.SendToEvent(
        new GameEventRankingEventPresentChanceSelectBonusRequest
        {
            ranking_event_id = gameEvent.raid_id,
            present_bonus_id = bonus.Id,
            payment_item = new() { type = (int)bonus.ItemType, id = bonus.ItemId, quantity = bonus.ItemQuantity },
        },
        answer =>
        {
            // Updated before the callback, so that a listener finds the new wind in the event too.
            gameEvent.UpdatePresentChance(answer.present_chance);
            OnBonusActivated?.Invoke(answer.present_chance);
        });
}

/// <summary>It holds the state "short" while the player cannot pay.</summary>
public sealed class GameEventPresentChancePresentButton : Component
{
    public CommonPushButton button = null!;
    public CommonItemIcon currency = null!;
    public Text priceText = null!;
    public Text dropUpText = null!;
    public Text limitCountText = null!;

    public void Setup(RaidRankingEventPresentBonusData? model)
    {
        Node.SetActive(model is not null);
        if (model is null)
            return;
        currency.Setup(model.ItemType, model.ItemId);
        priceText.Set(model.ItemQuantity);
        dropUpText.Set(model.DropUpRatePercentage);
        limitCountText.Set(model.LimitCount);
        // Set anew at each change of the purse, since ShowButtons runs Setup again.
        Node.SetState("short", !model.IsSufficientItem);
    }
}
