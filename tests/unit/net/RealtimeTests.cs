using Thandry.Services.Realtime;

namespace Korvane.Tests;

public sealed class RealtimeTests : EngineTest
{
    [Fact]
    public void MessagesReachSubscribersOnlyFromUpdate()
    {
        VessapsClientController sender = new("sender"), listener = new("listener");
        List<string> heard = [];
        Broker.Default.Subscribe<VessapsReceivedPayload>(message =>
            heard.Add($"{message.Client.Name} {message.SectionType} {message.ToJson()}"));
        Broker.Default.Subscribe<VessapsDisconnected>(message => heard.Add($"{message.Client.Name} {message.DisconnectedType}"));
        sender.Connect(new());
        listener.Connect(new() { topics = ["map"] });
        sender.Update();
        listener.Update();

        sender.Publish("map", 3, "near"u8.ToArray());
        sender.Publish("elsewhere", 4, "far"u8.ToArray());
        Assert.Empty(heard);
        listener.Update();
        Assert.Equal(1, listener.MemberCount);
        sender.Disconnect(DisconnectedType.Success);
        sender.Update();
        listener.Update();

        Assert.Equal(["listener 3 near", "sender Success"], heard);
        Assert.Equal(0, listener.MemberCount);
    }
}
