/*
 * Reads the device and the server clock once at creation and then every second, on unscaled time
 * so that a paused or slowed game does not hold it up. The network and battery marks are written
 * on each pass, while the two texts are written only when the minute has changed.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>The town's clock, and the state of network and battery while they are worth a look.</summary>
public sealed class HeaderStatus : MenuComponent
{
    const int UpdateTimeTextTime = 1;
    const int RedLevelPercentage = 20;

    public Text timeText = null!;
    public Text dateText = null!;
    public Node offline = null!;
    public Gauge battery = null!;

    long shownMinute;

    protected override void OnCreated()
    {
        Timers.Every(UpdateTimeTextTime, Refresh, Clock.Unscaled).AddTo(this);
        Refresh();
    }

    void Refresh()
    {
        var device = Device.Current;
        offline.SetActive(device.Reachability == NetworkReachability.NotReachable);
        battery.Node.SetActive(device is { BatteryLevel: >= 0, BatteryStatus: not (BatteryStatus.Full or BatteryStatus.Unknown) });
        battery.Value = device.BatteryLevel;
        Node.SetState("charging", device.BatteryStatus == BatteryStatus.Charging);
        Node.SetState("low", (int)(device.BatteryLevel * 100) < RedLevelPercentage);

        var now = ServerDateTime.Now.DateTime;
        // Whole minutes are compared: 12:34:05 and 12:34:59 give the same number, so the texts are
        // left alone until 12:35:00.
        if (shownMinute == now.Ticks / TimeSpan.TicksPerMinute)
            return;
        shownMinute = now.Ticks / TimeSpan.TicksPerMinute;
        timeText.Format(now);
        dateText.Format(now, TimeUtility.ToStringForDayOfWeekHead(now));
    }
}
