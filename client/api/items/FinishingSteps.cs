namespace Korvane.Network.Apis;

public partial class ItemComposeResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity().ShowAsToast();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class ItemDisposeResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity().ShowAsToast();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class ItemOpenBoxResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class ItemOpenSelectBoxResponse
{
    public override void OnFinishResponse() => updated_items.ToItemsUpdateEntity();
}
