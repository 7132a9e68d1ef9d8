/*
 * Shows the points for spending, the way to the next reward and whether one is waiting.
 * Interactable shows or hides the card, and UpdateUI fills it from the player and the master data,
 * both on showing and whenever a view resumes. Once the server's date has moved on, UpdateUI hides
 * the card and asks for new data first, and ShowNewCard completes the round.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>The Regular's Card in the town menu: the points for what was spent, and the next reward.</summary>
public sealed class ConsumptionPointInfo : MenuComponent
{
    public CanvasGroup canvasGroup = null!;
    public Tween tweener = null!;
    public CommonPushButton button = null!;
    public Text todayTotal = null!;
    public Text nextReward = null!;
    public Gauge progress = null!;
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public CommonBadge badge = null!;

    /// <summary>The card begins anew at midnight, not with the game day.</summary>
    DateTime knownDay;

    /// <summary>
    /// The last state asked for by the menu. ShowNewCard needs it, since the menu may have closed
    /// while the request was under way.
    /// </summary>
    bool isShown;

    public void Interactable(bool isInteractable)
    {
        isShown = isInteractable;
        canvasGroup.SetTouchable(isInteractable);
        tweener.PlayToward(isInteractable);
        if (isInteractable)
            UpdateUI();
    }

    protected override void OnCreated()
    {
        knownDay = ServerDateTime.Now.Date;
        tweener.Rewind();
        Opens(button, "CommonChargeReward");
        On<ViewResume>(UpdateUI);
    }

    void UpdateUI()
    {
        if (knownDay < ServerDateTime.Now.Date)
        {
            // Set before the request, so that the UpdateUI call in ShowNewCard passes this branch
            // instead of asking again.
            knownDay = ServerDateTime.Now.Date;
            tweener.PlayToward(false);
            // Success and giving up both end in ShowNewCard; otherwise a failed request would
            // leave the card hidden.
            this.Send(new ChargeChargeRewardInfoRequest(), _ => ShowNewCard(), onGivenUp: ShowNewCard);
            return;
        }
        if (Player is not { } player)
            return;
        var points = player.ConsumptionPoint.TotalPoint;
        var rows = MasterDataManager.Current.ChargeRewardGroup.ToChargeRewardInfo(points, player.ReceivedChargeRewardGroupIds);
        var isWaiting = rows.Any(row => row.CurrentState == RewardStateType.Cleared);
        badge.SetActive(isWaiting);
        // Written only on a change. The shop badge in SwitchMenuButtons reads this same HasBadge.
        if (EntityRepository.GetOrNull<PlatformProductsEntity>() is { } products && products.HasBadge != isWaiting)
            products.UpdateChargeBadge(isWaiting);
        todayTotal.Format(points);
        // All is true for an empty list, so a card without rows also counts as done.
        Node.SetState("done", rows.All(row => row.CurrentState == RewardStateType.Received));
        ShowNext(rows.Where(row => row.CurrentState == RewardStateType.InProgress).MinBy(row => row.Point), points);
    }

    // Yesterday's points are gone from sight while today's are asked for.
    void ShowNewCard()
    {
        tweener.PlayToward(isShown);
        UpdateUI();
    }

    void ShowNext(ChargeRewardInfo? next, int points)
    {
        // With 300 points and the next reward at 500 the gauge stands at 0.6 and the text says
        // 200. Without the cast, integer division would give 0.
        progress.Value = next is null ? 1 : (float)points / next.Point;
        nextReward.Value = next is null
            ? LocalizationText.Get("ConsumptionPointInfo-Completed")
            : LocalizationText.Format("ConsumptionPointInfo-NextPoint", next.Point - points);
        var rewards = next?.RewardItems ?? [];
        // False sorts before true, so a common_hime reward comes first; if there is none, the
        // first reward listed is shown.
        if (rewards.OrderBy(reward => reward.ItemType != ItemType.common_hime).FirstOrDefault() is { } shown)
            itemThumbnail.Setup(shown);
        else
            itemThumbnail.Setup(ItemType.common_hime, 0, 0);
    }
}
