/*
 * Shows the number of pieces against the limit and refreshes on each message that can change
 * either. OnCreated subscribes first and then calls OnUpdateUI once, as no message may come for
 * what is already there.
 */
namespace Pellox.Common;

/// <summary>How full the inventory is, and the way there. It holds the state "full" at the limit.</summary>
public sealed class GlobalEquipmentCount : Component
{
    public Text possessionCount = null!;
    public CommonPushButton transitionButton = null!;

    public void OnUpdateUI()
    {
        // Without the entity the text and state stay as they are.
        if (EntityRepository.GetOrNull<PlayerEquipmentEntity>() is not { } props)
            return;
        possessionCount.Format(props.InventoryCount, props.MaxEquipmentCount);
        // At or below zero, so an inventory over its limit is full as well.
        Node.SetState("full", props.FreeInventoryCount <= 0);
    }

    public static void OnClickReplaceView(string viewName)
    {
        var director = ViewDirector.Current;
        // If the wanted view is already on top, it is enough to close the global menu; replacing
        // it would load the same view again.
        if (director.TopView?.Name == viewName)
            Broker.Default.Publish(new ForceSwitchGlobalMenuMessage(IsOpen: false, IsHome: false));
        else
            director.Replace(viewName);
    }

    protected override void OnCreated()
    {
        transitionButton.OnClickUp.AddListener(() => OnClickReplaceView("TownInventory"));
        Follow<IAddPlayerEquipmentMessage>();
        Follow<IRemovePlayerEquipmentMessage>();
        Follow<IRemovePlayerEquipmentMultipleMessage>();
        Follow<IUpdatePlayerEquipmentMessage>();
        Follow<UpdatePlayerEquipmentMaxCount>();
        Follow<RemoveEquipmentsFromUnit>();
        OnUpdateUI();
    }

    void Follow<T>() => Broker.Default.Subscribe<T>(_ => OnUpdateUI()).AddTo(this);
}
