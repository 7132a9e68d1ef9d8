namespace Thandry.Services.Realtime;

/// <summary>Where and as whom to connect; the game server hands these out.</summary>
public sealed class ConnectSettings
{
    public string vessapsAddr = "";
    public int vessapsPort;
    public string token = "";
    public int keepAliveMillisecond;

    /// <summary>Subscribed to on connection.</summary>
    public string[] topics = [];
}
