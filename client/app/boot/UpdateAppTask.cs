namespace Pellox.Common;

/// <summary>Stops a version of the app that the server no longer allows.</summary>
public sealed class UpdateAppTask : BootTask
{
    protected override IEnumerator Run()
    {
        if (LaunchInformation.IsForceVersionUpNeeded(Device.Current.AppVersion))
            Refuse().OpenForceUpdateAppDialog();
        yield break;
    }
}
