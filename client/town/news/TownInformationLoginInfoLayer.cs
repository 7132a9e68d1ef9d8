namespace Korvane.Town.Information;

/// <summary>Shows the pictures that greet a sign-in, one after the other. One that cannot be had is passed over.</summary>
public sealed class TownInformationLoginInfoLayer : ViewLayer
{
    const float DelayCloseInterval = .3f;
    const float ReopenShowInterval = .4f;

    public CommonUniqueDialog dialog = null!;
    public InstantUrlImageLoader imageLoader = null!;

    protected override void OnLayerAppearOnce() => RoutineRunner.Run(ShowAll(), this);

    IEnumerator ShowAll()
    {
        foreach (var (index, picture) in (EntityRepository.Get<InformationEntity>()?.UnseenLoginInfoImages() ?? []).Index())
        {
            if (index > 0)
                yield return Wait.Seconds(ReopenShowInterval);
            var isTried = false;
            imageLoader.Get(picture.resource_url, () => isTried = true);
            yield return Wait.Until(() => isTried);
            if (imageLoader.image.Sprite is not null)
                yield return Show();
        }
        yield return Wait.Until(() => ViewDirector.IsIdle && CloseView());
    }

    // A click that was meant for the picture before does not close this one.
    IEnumerator Show()
    {
        BlockTouch();
        dialog.Open();
        yield return Wait.Seconds(DelayCloseInterval);
        UnblockTouch();
        yield return Wait.Until(() => dialog.DialogState == DialogState.Closed);
    }
}
