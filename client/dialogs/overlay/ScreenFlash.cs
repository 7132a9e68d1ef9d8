/*
 * Keeps the flash inactive except while it plays: a message switches it on and starts it, and the
 * end of the tween switches it off.
 */
namespace Pellox.Common;

/// <summary>Plays its flash at every <see cref="ScreenFlashMessage"/>.</summary>
public sealed class ScreenFlash : Component
{
    [Below] public Tween flash = null!;

    protected override void OnStart()
    {
        flash.Node.SetActive(false);
        flash.Done.AddListener(() => flash.Node.SetActive(false));
        Broker.Default.Subscribe<ScreenFlashMessage>(_ =>
        {
            flash.Node.SetActive(true);
            flash.PlayAnimation();
        }).AddTo(this);
    }
}
