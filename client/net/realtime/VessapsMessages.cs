/*
 * Holds the connection states and the messages VessapsClientController publishes; each message
 * carries its client, so listeners can tell several apart.
 */
using System.Text;

namespace Thandry.Services.Realtime;

/// <summary>
/// Disconnected must stay first, because a new controller starts with the zero value.
/// </summary>
public enum ConnectState { Disconnected, TryDisconnect, Connected, TryConnect, Closed }

public enum DisconnectedType { Success, RetryLimit, SessionError, Forced }

public readonly record struct VessapsConnected(VessapsClientController Client);

public readonly record struct VessapsDisconnected(VessapsClientController Client, DisconnectedType DisconnectedType);

public readonly record struct VessapsSessionError(VessapsClientController Client, Exception Error);

public readonly record struct VessapsReceivedPayload(VessapsClientController Client, int SectionType, byte[] Payload)
{
    public string ToJson() => Encoding.UTF8.GetString(Payload);
}
