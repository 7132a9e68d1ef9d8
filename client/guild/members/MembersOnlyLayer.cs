namespace Korvane.Town.Guild;

/// <summary>
/// A sheet that may learn from its request that the player is in no guild any more: it says so, and goes back to the top.
/// </summary>
public abstract class MembersOnlyLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;

    protected bool IsPurged { get; private set; }

    protected Action<ErrorData> TellIfPurged(string titleKey, string messageKey) =>
        error => IsPurged |= GuildUtility.TellIfPurged(error, titleKey, messageKey);

    protected void BackToTheTop(Properties answer)
    {
        if (!ViewDirector.PopTo(TownGuildTopLayer.ViewName, includes: false, answer))
            CloseView(answer);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (IsPurged)
            BackToTheTop(new PopGuildPurgedProperties());
    }
}
