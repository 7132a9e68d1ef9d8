/*
 * Runs the entrance of every door forwards or backwards, and lets the row be touched just while it
 * is shown.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>Brings the doors in one after another, and takes them away together.</summary>
public sealed class FooterAnimation : Component
{
    public CanvasGroup footerButtons = null!;
    [Below] public List<FooterButton> doors = [];
    public float buttonDelay = 0.03f;

    public void PlayInteractable() => Play(isShown: true);

    public void PlayBackwards() => Play(isShown: false);

    public void Play(bool isShown)
    {
        // Set before the tweens start, so doors on their way out no longer take clicks.
        footerButtons.SetTouchable(isShown);
        foreach (var (index, door) in doors.Index())
        {
            // Grows with the place in the list: at 0.03 the first door waits 0 seconds, the third
            // 0.06.
            door.entrance.Delay = index * buttonDelay;
            if (isShown)
                door.entrance.PlayAnimation();
            else
                door.entrance.PlayBackward();
        }
    }
}
