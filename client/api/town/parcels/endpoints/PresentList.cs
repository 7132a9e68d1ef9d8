/*
 * Pairs a request for presents of one type, from an offset, with the presents and their total
 * count. The finishing step stores them under the type the answer gives.
 */
namespace Korvane.Network.Apis;

public sealed partial class PresentListRequest : ApiRequest<PresentListRequest, PresentListResponse>
{
    public int offset;
    public int type;

    public override string GetPath => "/api/present/list";
}

public sealed partial class PresentListResponse : ApiResponse<PresentListRequest, PresentListResponse>
{
    public PresentPresent[] presents = [];
    public int total_count;
    public int type;
}
