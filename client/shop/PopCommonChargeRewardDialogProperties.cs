namespace Korvane.Common;

public sealed class PopCommonChargeRewardDialogProperties : Properties
{
    public bool IsReceived { get => Get<bool>("KeyIsReceived"); set => Set("KeyIsReceived", value); }
}
