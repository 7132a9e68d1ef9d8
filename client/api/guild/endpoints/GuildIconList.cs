/*
 * Fetches the ids of icons and icon backgrounds as two separate arrays, whose positions are not
 * paired.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildIconListRequest : ApiRequest<GuildIconListRequest, GuildIconListResponse>
{
    public override string GetPath => "/api/guild/icon/list";
}

public sealed partial class GuildIconListResponse : ApiResponse<GuildIconListRequest, GuildIconListResponse>
{
    public int[] icon_backgrounds = [];
    public int[] icons = [];
}
