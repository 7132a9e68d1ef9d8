/*
 * Sets up the draw buttons of a tombola from its payment options. The group decides which option
 * goes to which button and hides both once the tub is empty. Each button turns its option into a
 * message that names the payment unit and the scene, and publishes it on a press.
 */
using Korvane.Town.Gacha;
using Pellox.Town.LimitedGacha.Messages;

namespace Pellox.Town.LimitedGacha;

/// <summary>The buttons of a tub, or the word that it is empty.</summary>
public sealed class LimitedGachaButtonGroup : Component
{
    public LimitedGachaButton leftButton = null!;
    public LimitedGachaButton rightButton = null!;
    public Node allReceivedObject = null!;

    public void Setup(LimitedGachaDetailModel model, GachaSceneType scene, bool isInteractable)
    {
        var payments = model.PaymentModels;
        if (payments.Length is not (1 or 2))
            Log.Error(GachaButtonGroup.WrongButtonCount);
        allReceivedObject.SetActive(model.IsReceivedAll);
        // One payment uses the right button alone; two fill left and right in order. With any
        // other number neither pattern matches, so both buttons hide after the error is logged.
        leftButton.Setup(!model.IsReceivedAll && payments is [var left, _] ? left : null, scene, isInteractable);
        rightButton.Setup(!model.IsReceivedAll && payments is [_] or [_, _] ? payments[^1] : null, scene, isInteractable);
    }
}

public sealed class LimitedGachaButton : Component
{
    public CommonPushButton button = null!;
    public Text countText = null!;
    public CommonItemIcon iconImage = null!;
    public Text quantityText = null!;

    ClickGachaMessage press;

    /// <summary>It hides for no payment.</summary>
    public void Setup(PaymentModel? model, GachaSceneType scene, bool isInteractable)
    {
        Node.SetActive(model is not null);
        if (model is null)
            return;
        press = new(model.PaymentUnitId, scene);
        countText.Value = LocalizationText.Format("tombola.draw", model.ExecuteCount);
        iconImage.Setup(model.ItemType, model.ItemId);
        quantityText.Value = ((long)model.TotalPrice).ToRoundString();
        button.IsInteractable = isInteractable;
        // CanExecute affects only the colour here, so a press on an interactable button is still
        // published.
        button.SetColor(isInteractable && model.CanExecute);
    }

    /// <summary>
    /// The listener is added once and reads the field at the press, so it sends what the latest
    /// Setup stored.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() => TownBroker.Current.Publish(press));
}
