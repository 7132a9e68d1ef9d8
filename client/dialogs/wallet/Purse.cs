namespace Pellox.Common;

/// <summary>What the player can pay with.</summary>
public static class Purse
{
    /// <summary>Money and things each have a message of their own, and an answer may change either alone.</summary>
    public static Observable<Unit> Changes => Broker.Default.Receive<UpdatePlayerEntityMessage>().AsUnitObservable()
        .Merge(Broker.Default.Receive<UpdateItemEntityMessage>().AsUnitObservable());
}
