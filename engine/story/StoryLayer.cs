using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A character on the stage of a story.</summary>
public sealed class StoryLayer : Component
{
    /// <summary>The first track keeps them breathing.</summary>
    const int GestureTrack = 1;

    /// <summary>How far from the wings they step in.</summary>
    const float Stride = 40;

    public MovingFigure figure = null!;

    Tweener? fade;
    Tweener? move;
    Tweener? tint;

    public StoryCharacter Character { get; private set; } = null!;
    public StorySlot Slot { get; private set; } = null!;

    public void Tint(SKColor color, float seconds)
    {
        tint?.Kill();
        if (seconds > 0)
            tint = figure.TintTo(color, seconds);
        else
            figure.Color = color;
    }

    /// <param name="gesture">An animation of the figure; empty for their usual face.</param>
    public void Act(string gesture)
    {
        if (gesture == "")
            figure.Stop(GestureTrack);
        else
            figure.Play(gesture, track: GestureTrack);
    }

    internal void Enter(StoryCharacter character, StorySlot slot, FigureArt? art, float seconds)
    {
        (Character, Node.Name, figure.Art) = (character, character.Label, art);
        (Node.Alpha, Node.Rect.Offset) = (0, new Vector2(slot.X + Math.Sign(slot.X) * Stride, character.Y));
        fade = Node.FadeTo(1, seconds);
        MoveTo(slot, seconds);
    }

    internal void MoveTo(StorySlot slot, float seconds)
    {
        Slot = slot;
        figure.Rect.Scale = new Vector2(slot.IsMirrored ? -1 : 1, 1);
        move?.Kill();
        move = Node.ShiftTo(new Vector2(slot.X, Character.Y), seconds);
    }

    internal void Leave(float seconds)
    {
        fade?.Kill();
        fade = Node.FadeTo(0, seconds).OnComplete(Node.Destroy);
    }
}
