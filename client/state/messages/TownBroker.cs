namespace Korvane;

/// <summary>The broker of the Town's screens. It needs no Town: their widgets also live in battles and the tutorial.</summary>
public static class TownBroker
{
    static TownBroker() => MainLoop.Resetting += Current.Clear;

    public static Broker Current { get; } = new();
}
