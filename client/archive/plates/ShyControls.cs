namespace Korvane.Town.Archive;

/// <summary>Controls over a picture. They fade while the player only looks, and come back at a press or a move of the pointer.</summary>
public sealed class ShyControls : Component
{
    /// <summary>Ends with the controls gone.</summary>
    public Tween fade = null!;

    public float waitDuration = 1.3f;

    Vector2 lastPosition;
    float idleSeconds;

    public bool IsFadeOut { get; private set; }

    protected override void OnUpdate()
    {
        var isBusy = Input.AnyHeld || Input.Primary.Position != lastPosition;
        (lastPosition, idleSeconds) = (Input.Primary.Position, isBusy ? 0 : idleSeconds + Time.UnscaledDelta);
        if (IsFadeOut == idleSeconds >= waitDuration)
            return;
        IsFadeOut = !IsFadeOut;
        if (IsFadeOut)
            fade.PlayForward();
        else
            fade.PlayBackward();
    }
}
