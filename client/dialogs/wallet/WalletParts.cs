/*
 * Draws one entry and turns a press of its plus into a request for the shop. Setup chooses the
 * picture and remembers the type, which the button sends along when it is pressed, so Setup has to
 * come before a click can name the right currency.
 */
namespace Pellox.Common;

public enum WalletType
{
    /// <summary>
    /// The Other slots must stay together and in order, because WalletContents steps from one to
    /// the next with ++.
    /// </summary>
    OffChainOshi, OffChainPaidOshi, OffChainHime, OffChainPaidHime, ExportHime, Money, Other1, Other2, Other3, Other4, Other5,
}

/// <summary>One entry of a purse: a picture, an amount, and perhaps a plus that leads to the shop.</summary>
[CreatedAtLoad]
public sealed class WalletParts : Component
{
    [Main] public WalletType walletType;
    public UITextureLoader icon = null!;
    public Text amountText = null!;
    public CommonPushButton? chargeButton;

    ItemType itemType;
    bool isInteractableChargeButton = true;
    bool isForceDisableChargeButton;

    public void Setup(ItemType type, int itemId)
    {
        itemType = type;
        var path = ResourcePaths.Format(PathType.ItemMiniThumbnail, type.ToThumbnailId(itemId));
        // Setup runs again at every change of the purse; the picture is loaded only if its path
        // differs.
        if (path != icon.CurrentCallPath)
            icon.LoadAssetBundle(path, isResumeReload: false, isFadeAnimation: false);
    }

    /// <param name="valuePaid">Below 0, the paid part is not named.</param>
    public void SetText(long value, long valuePaid = -1) => amountText.Value = valuePaid < 0
        ? value.ToRoundString()
        : LocalizationText.Format("WalletBar-CoinWithPaidCoin", value.ToRoundString(), valuePaid.ToRoundString());

    public void Clear() => icon.Clear();

    public void SetInteractableChargeButton(bool isInteractable)
    {
        // The screen's wish is kept apart from the forced lock. If the screen allows the button
        // while it is locked, it stays off, and comes on when a message lifts the lock.
        isInteractableChargeButton = isInteractable;
        chargeButton?.IsInteractable = isInteractable && !isForceDisableChargeButton;
    }

    protected override void OnCreated()
    {
        if (chargeButton is null)
            return;
        chargeButton.OnClickUp.AddListener(() => Broker.Default.Publish(new OpenChargeTopMessage(itemType)));
        Broker.Default.Subscribe<UpdateWalletPartsChargeButtonMessage>(message =>
        {
            isForceDisableChargeButton = message.IsForceDisable;
            SetInteractableChargeButton(isInteractableChargeButton);
        }).AddTo(this);
    }
}
