/*
 * Tells the resuming screen whether charge rewards were received, so that it can reload.
 */
namespace Korvane.Common;

public sealed class PopCommonChargeRewardDialogProperties : Properties
{
    public bool IsReceived { get => Get<bool>("IsReceivedKey"); set => Set("IsReceivedKey", value); }
}
