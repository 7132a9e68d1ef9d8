namespace Korvane.Common.Shop;

/// <summary>An amount with the picture of its currency. It holds the state "short" while the player has too little.</summary>
public sealed class Price : Component
{
    public Text priceValue = null!;
    public CommonItemIcon? miniThumbnailLoader;
    public Node? goPaidText;

    /// <summary>Says what will be left, or what is missing.</summary>
    public Text? balanceText;

    (long Amount, ItemType Type, int Id)? cost;

    /// <summary>What something costs, judged against what the player holds.</summary>
    /// <returns>Whether it can be paid.</returns>
    public bool SetupCost(long price, ItemType itemType, int itemId = 0)
    {
        Setup(price, itemType, itemId);
        cost = (price, itemType, itemId);
        return Judge(price, itemType, itemId);
    }

    public void Setup(IConfirmItemPackInfo packItemInfo, int count)
    {
        if (packItemInfo.IsRealMoney)
            SetRealMoneyPrice(packItemInfo.PackLocalizedPrice);
        else if (packItemInfo.Price is { Quantity: > 0 } price)
            SetupCost((long)price.Quantity * count, price.ItemType, price.ItemId);
        else
            SetupFree();
    }

    /// <summary>Only shows the amount; the colour stays as it is.</summary>
    /// <param name="localizationKey">Is given the written number.</param>
    public void Setup(
        long price, ItemType itemType, int itemId = 0, bool isResumeReload = true, string? localizationKey = null, bool isRoundValue = true)
    {
        SetPrice(price, localizationKey, itemType.IsPaid(), isRoundValue);
        SetupMiniThumbnail(itemType, itemId, isResumeReload);
    }

    public void SetPrice(long price, string? localizationKey = null, bool isPaid = false, bool isRoundValue = true)
    {
        var number = isRoundValue ? price.ToRoundString() : price.ToDigitSeparatorString();
        Show(string.IsNullOrEmpty(localizationKey) ? number : LocalizationText.Format(localizationKey, number), isPaid);
    }

    public void SetRealMoneyPrice(string price)
    {
        SetupFree();
        priceValue.Value = price;
    }

    public void SetupFree()
    {
        Show(LocalizationText.Get("free"), isPaid: false);
        SetPriceColor(isShortage: false);
        miniThumbnailLoader?.Node.SetActive(false);
    }

    public void SetPriceColor(bool isShortage) => Node.SetState("short", isShortage);

    public void SetPaidActive(bool isActive) => goPaidText?.SetActive(isActive);

    public void SetupMiniThumbnail(ItemType itemType, int itemId, bool isResumeReload = true)
    {
        miniThumbnailLoader?.Node.SetActive(true);
        miniThumbnailLoader?.Setup(itemType, itemId, isResumeReload);
    }

    // Whoever had too little may have been to the shop while this was covered.
    protected override void OnEnabled()
    {
        if (cost is var (price, itemType, itemId))
            Judge(price, itemType, itemId);
    }

    bool Judge(long price, ItemType itemType, int itemId)
    {
        var left = itemType.ToPossession(itemId) - price;
        SetPriceColor(isShortage: left < 0);
        balanceText?.SetOrHide(LocalizationText.Format(left < 0 ? "price.missing" : "price.left", Math.Abs(left)));
        return left >= 0;
    }

    void Show(string words, bool isPaid)
    {
        cost = null;
        priceValue.Value = words;
        SetPaidActive(isPaid);
        balanceText?.Node.SetActive(false);
    }
}
