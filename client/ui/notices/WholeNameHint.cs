/*
 * Watches the pointer each frame: a change of place or target restarts the wait, and once it has
 * stayed the same for restSeconds, the last cut-off line under it is copied into the hint.
 */
namespace Pellox.Common;

/// <summary>Shows the whole of a line that ends in "…", once the pointer has come to rest on it.</summary>
public sealed class WholeNameHint : Component
{
    public Node hint = null!;
    public Text nameText = null!;
    public float restSeconds = 0.4f;

    /// <summary>From the line, and from the edges of the screen.</summary>
    public float distance = 6;

    readonly List<Text> texts = [];
    (Vector2 Position, Node? Over) rest;
    double dueAt = double.PositiveInfinity;
    Text? shown;

    protected override void OnUpdate()
    {
        var pointer = Input.Primary;
        var now = (pointer.Position, Over: pointer.Phase == PointerPhase.Hovering ? pointer.Over : null);
        if (now != rest)
        {
            (rest, dueAt) = (now, Time.Unscaled + restSeconds);
            if (shown is not null && (now.Over is null || !IsPointedAt(shown)))
                Show(null);
        }
        else if (Time.Unscaled >= dueAt)
        {
            // Makes this branch run once for each rest, until the pointer changes again.
            dueAt = double.PositiveInfinity;
            texts.Clear();
            rest.Over?.GetAllBelow(includeInactive: false, texts);
            Show(texts.FindLast(IsPointedAt));
        }
    }

    /// <summary>
    /// Needs rest.Over: OnUpdate either tests it first or, when it is null, searches a list that
    /// has just been emptied.
    /// </summary>
    bool IsPointedAt(Text text) => text is { IsActiveAndEnabled: true, Lines: 1 } && text.Node.IsAtOrBelow(rest.Over!)
        && text.Node.Rect.Contains(rest.Position) && text.IsCutShort;

    void Show(Text? text)
    {
        hint.SetActive((shown = text) is not null);
        if (text is null)
            return;
        (nameText.Markup, nameText.Value) = (text.Markup, text.Value);
        var (line, half) = (text.Node.Rect.CanvasBounds, hint.Rect.Size / 2);
        // Kept from going below zero, or the bounds of the clamp would cross. With a screen 720
        // high, a hint 40 high and a distance of 6, the centre stays within 360 - 20 - 6 = 334 of
        // the middle.
        var reach = Vector2.Max(default, Display.Size / 2 - half - new Vector2(distance));
        var center = Vector2.Clamp(new(line.Center.X, line.Max.Y + distance + half.Y), -reach, reach);
        hint.Rect.Offset += center - hint.Rect.CanvasBounds.Center;
    }
}
