using Korvane.Common.Messages;

namespace Korvane.Common.Equipment;

/// <summary>One attribute with its lock. After tuning it is in the state "up", "keep" or "down"; while it is held, "locked".</summary>
public sealed class CustomizeParameter : Component
{
    public CommonParameter parameter = null!;
    public Gauge share = null!;
    public Text balloonText = null!;
    public CommonPushButton checkButton = null!;

    int? savedValue;

    public EquipmentAttributeType AttributeType { get; private set; }
    public bool IsLock => checkButton.IsOn;

    /// <summary>Forgets its lock and the value that changes are measured from.</summary>
    public void Reset()
    {
        savedValue = null;
        checkButton.SetStateOn(false);
        Node.SetState(States.Locked, false);
    }

    /// <summary>While it is held, it stays as it is.</summary>
    /// <param name="total">Of all the piece's attributes.</param>
    public void Setup(EquipmentEquipment.CustomizableParameter attribute, int total, int targetUnitId)
    {
        Node.SetActive(true);
        if (IsLock)
            return;
        AttributeType = attribute.Type;
        parameter.Setup(AdditionalStatus.LineOf(attribute, targetUnitId));
        share.Value = (float)attribute.Value / total;

        var change = attribute.Value - savedValue;
        savedValue = attribute.Value;
        balloonText.Value = change switch
        {
            null => LocalizationText.Get("CustomizeParameter-Question"),
            < 0 => LocalizationText.Format("CustomizeParameter-BalloonValueDown", -change),
            _ => LocalizationText.Format("CustomizeParameter-BalloonValueUp", change),
        };
        Node.SetState("up", change > 0);
        Node.SetState("keep", change == 0);
        Node.SetState("down", change < 0);
    }

    protected override void OnCreated() => checkButton.OnClickUp.AddListener(() =>
    {
        Node.SetState(States.Locked, IsLock);
        TownBroker.Current.Publish(new EquipmentCustomizeParameterCheckedMessage(this));
    });
}

/// <summary>One of the two ways to tune, with its price.</summary>
public sealed class CustomizeButton : Component
{
    public CommonPushButton button = null!;
    public Text needValue = null!;
    public EquipmentCustomizeType type;

    public void Setup(int price, bool satisfy, bool isShorten)
    {
        needValue.Set(price);
        button.SetColor(satisfy);
        Node.SetState("short", isShorten);
    }

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new EquipmentCustomizeClickedMessage(type)));
}
