namespace Korvane.Network.Apis;

/// <summary>The realtime topics of one battle group.</summary>
public readonly record struct Topics(int BattleGroupId)
{
    public string ClientLobby => $"{FromClient}lobby";
    public string ClientDeclareWar => $"{FromClient}declare_war";
    public string ClientChat => $"{FromClient}chat";
    public string ServerLobby => $"{FromServer}lobby";

    string FromClient => $"/client->server/battle_groups/{BattleGroupId}/";
    string FromServer => $"/server->client/battle_groups/{BattleGroupId}/";

    /// <summary>The number at the end of a topic; 0 if there is none.</summary>
    public static int IdIn(string topic) => int.TryParse(topic.AsSpan(topic.LastIndexOf('/') + 1), out var id) ? id : 0;

    public string ClientSite(int siteId) => $"{FromClient}sites/{siteId}";

    public string ServerSite(int siteId) => $"{FromServer}sites/{siteId}";

    public string ServerGuild(long guildId) => $"{FromServer}guilds/{guildId}";

    public string ServerPlayer(int clientId) => $"{FromServer}players/{clientId}";
}
