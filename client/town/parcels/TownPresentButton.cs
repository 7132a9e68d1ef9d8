using Korvane.Common.GlobalMenu;

namespace Pellox.Town.Presenters;

/// <summary>On the Town's broker: what the present box held when it was last looked into.</summary>
public readonly record struct TownPresentInfoMessage(bool ExistsExpiringPresents, int PresentQuantity);

/// <summary>Says on the way to the present box how many wait there, while that is known, and that some will not wait for ever.</summary>
public sealed class TownPresentButton : MenuComponent
{
    public const int MaxPresentBadgeCount = 999;

    public Node unreceivedPresentCountRoot = null!;
    public Text unreceivedPresentCountText = null!;
    public Node activeWhenExpiring = null!;

    protected override void OnCreated()
    {
        TownBroker.Current.Subscribe<TownPresentInfoMessage>(Show).AddTo(this);
        // More have come, and nobody knows how many.
        On<UpdatePresentBoxBadgeMessage>(() => Show(default));
        // Anything done on another screen may send a parcel.
        On<ViewEnter>(message =>
        {
            if (message.View is not PopupView)
                Show(default);
        });
        Show(default);
    }

    void Show(TownPresentInfoMessage info)
    {
        var count = info.PresentQuantity;
        unreceivedPresentCountRoot.SetActive(count > 0);
        unreceivedPresentCountText.Value = count > MaxPresentBadgeCount ? $"{MaxPresentBadgeCount}+" : $"{count}";
        activeWhenExpiring.SetActive(info.ExistsExpiringPresents);
    }
}
