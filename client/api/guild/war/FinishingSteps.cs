namespace Korvane.Network.Apis;

public partial class GvgGetServerResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GvgEntity>()?.Update(this);
}
