/*
 * Pairs the request to /api/present/history with an array of presents of the same record type as
 * the present list.
 */
namespace Korvane.Network.Apis;

public sealed partial class PresentHistoryRequest : ApiRequest<PresentHistoryRequest, PresentHistoryResponse>
{
    public override string GetPath => "/api/present/history";
}

public sealed partial class PresentHistoryResponse : ApiResponse<PresentHistoryRequest, PresentHistoryResponse>
{
    public PresentPresent[] presents = [];
}
