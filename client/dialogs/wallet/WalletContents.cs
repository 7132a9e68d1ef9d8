/*
 * Shows a chosen set of amounts, and keeps them current while the bar is active. UpdateWallets is
 * the way in: it records the request, then either lays the items out over the entries or begins to
 * take the bar away. Each change of the purse sends the remembered items through it again, this
 * time with counting. Hiding has two parts that run side by side, a timer that empties the entries
 * and a routine that plays the animation backward, and the next UpdateWallets cancels both.
 */
namespace Pellox.Common;

/// <summary>A purse: how much the player holds of some currencies and items. Amounts count to their new values by themselves.</summary>
public sealed class WalletContents : Component
{
    const int ClearWalletInterval = 3;
    const float FinishAnimationDelay = 0.3f;

    [Below] public List<WalletParts> partsList = [];

    /// <summary>Brings it in and takes it away; without one it always stands.</summary>
    public Tween? showAnimation;

    public CommonBadge? himeBadge;
    public float countAnimDuration = 1;

    /// <summary>
    /// One content per slot, filled once in OnCreated; a slot without parts on this screen has no
    /// key here.
    /// </summary>
    readonly Dictionary<WalletType, WalletContent> currentWallets = [];
    readonly RoutineSlot hiding = new();
    IDisposable? pendingClear;
    WalletItem[]? currentItems;
    bool isCurrentActive;
    bool isCurrentInteractable;

    /// <summary>For a screen that spends before it tells the server, and so knows better what is left.</summary>
    public Func<ItemType, int, long> PossessionOf { get; set; } = ItemTypeExtensions.ToPossession;

    bool IsCounting => currentWallets.Values.Any(wallet => wallet.Count is { IsPlaying: true });

    /// <summary>
    /// Items may be null when hiding. Showing with null is logged and returns before any state
    /// changes, so whatever was on display stays as it was.
    /// </summary>
    public void UpdateWallets(bool isActive, WalletItem[]? items, bool isAnimated = false, bool isInteractable = true)
    {
        if (isActive && items is null)
        {
            Log.Error("WalletBarに表示するアイテムが指定されていません。");
            return;
        }
        (isCurrentActive, isCurrentInteractable) = (isActive, isInteractable);
        UpdateBadge();
        // A hide may still be under way from the call before. Left running, its timer would empty
        // the entries that are about to be shown.
        pendingClear?.Dispose();
        hiding.Stop();
        foreach (var parts in partsList)
            parts.SetInteractableChargeButton(isActive && isInteractable);
        if (isActive)
            Show(items!, isAnimated);
        else
            Hide();
    }

    protected override void OnCreated()
    {
        // If two parts have the same slot, the first gets the content. The second is still emptied
        // and has its button set, since those loops go over partsList.
        foreach (var parts in partsList)
            currentWallets.TryAdd(parts.walletType, new WalletContent(parts));
        Clear();
        showAnimation?.Rewind();
        Broker.Default.Subscribe<UpdateHomeEntity>(_ => UpdateBadge()).AddTo(this);
        Purse.Changes.Subscribe(_ =>
        {
            // currentItems can't be null here, because UpdateWallets sets isCurrentActive to true
            // only when it was given items.
            if (isCurrentActive)
                UpdateWallets(true, currentItems, isAnimated: true, isCurrentInteractable);
        }).AddTo(this);
    }

    void Show(WalletItem[] items, bool isAnimated)
    {
        currentItems = items;
        // Items without a slot of their own take Other1, Other2 and so on, in the order given:
        // money and then two such items fill Money, Other1 and Other2. If two items have the same
        // slot, the later one replaces the earlier.
        var nextOther = WalletType.Other1;
        var wanted = new Dictionary<WalletType, WalletItem>();
        foreach (var item in items)
            wanted[SlotOf(item.ItemType) ?? nextOther++] = item;
        foreach (var (slot, wallet) in currentWallets)
        {
            // An entry that nobody asked for is switched off, and its item comes out null, which
            // the next check relies on.
            wallet.Parts.Node.SetActive(wanted.TryGetValue(slot, out var item));
            if (item is not null)
                wallet.Show(item, PossessionOf, isAnimated ? countAnimDuration : 0);
        }
        showAnimation?.PlayForward();
    }

    void Hide()
    {
        // Unscaled, so the clearing comes after 3 seconds even if game time is slowed or paused.
        // Without an animation, or on an inactive node, it is all that hiding does.
        pendingClear = Timers.After(ClearWalletInterval, Clear, Clock.Unscaled).AddTo(this);
        if (showAnimation is not null && Node.ActiveInHierarchy)
            hiding.Start(this, HideOnceCounted(showAnimation));
    }

    IEnumerator HideOnceCounted(Tween animation)
    {
        // Lets the player see the final amount for a moment before the bar leaves; with no count
        // running it leaves at once.
        if (IsCounting)
        {
            yield return Wait.While(() => IsCounting);
            yield return Wait.Seconds(FinishAnimationDelay, Clock.Unscaled);
        }
        animation.PlayBackward();
    }

    /// <summary>
    /// Leaves the amounts remembered in each WalletContent alone, so a later animated show counts
    /// on from them.
    /// </summary>
    void Clear()
    {
        foreach (var parts in partsList)
        {
            parts.Node.SetActive(false);
            parts.Clear();
        }
    }

    void UpdateBadge() =>
        himeBadge?.SetActive(isCurrentInteractable && EntityRepository.GetOrNull<HomeEntity>() is { HasUpdateCoinShop: true });

    /// <summary>
    /// Null means that the type has no slot of its own, and Show then hands out the next Other
    /// slot.
    /// </summary>
    static WalletType? SlotOf(ItemType type) => type switch
    {
        ItemType.oshi => WalletType.OffChainOshi,
        ItemType.paid_oshi => WalletType.OffChainPaidOshi,
        ItemType.hime => WalletType.OffChainHime,
        ItemType.paid_hime => WalletType.OffChainPaidHime,
        ItemType.export_hime => WalletType.ExportHime,
        ItemType.money => WalletType.Money,
        _ => null,
    };

    /// <summary>What one entry has on display.</summary>
    sealed class WalletContent(WalletParts parts)
    {
        (long Total, long Paid)? shown;

        public WalletParts Parts => parts;
        public Tweener? Count { get; private set; }

        /// <summary>
        /// Kills the old count first, or two would write to the same text. What it last wrote is in
        /// shown, so a count from 100 to 200 that is stopped at 150 goes on from 150. A paid amount
        /// of -1 tells SetText not to name it.
        /// </summary>
        public void Show(WalletItem item, Func<ItemType, int, long> possessionOf, float seconds)
        {
            parts.Setup(item.ItemType, item.Id);
            Count?.Kill();
            (long Total, long Paid) target = item.ItemType switch
            {
                ItemType.paid_oshi => (ItemType.oshi.ToPossession(), item.ItemType.ToPossession()),
                ItemType.paid_hime => (ItemType.hime.ToPossession(), item.ItemType.ToPossession()),
                var type => (possessionOf(type, item.Id), -1),
            };
            // Written at once when no time is given, when nothing was shown before to count from,
            // or when the amounts are already right.
            if (seconds <= 0 || shown is not { } start || start == target)
                Write(target.Total, target.Paid);
            else
                Count = Tweens.Progress(parts, seconds, share =>
                    Write(Between(start.Total, target.Total, share), Between(start.Paid, target.Paid, share))).SetUnscaled(true);
        }

        /// <summary>
        /// The fraction is cut off: from 10 to 20 at a share of 0.25 gives 10 + 2 = 12. At the end
        /// it returns the target itself, so that rounding in double can't leave a wrong amount
        /// standing.
        /// </summary>
        static long Between(long from, long to, double share) => share >= 1 ? to : from + (long)(share * (to - from));

        void Write(long total, long paid)
        {
            shown = (total, paid);
            parts.SetText(total, paid);
        }
    }
}
