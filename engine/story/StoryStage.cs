namespace Korvane.Engine;

/// <summary>The picture of a story: a place, and the characters before it.</summary>
public sealed class StoryStage : Component
{
    const float ShakeStrength = 14;

    /// <summary>Holds the places; the new one fades in over the old.</summary>
    public Node places = null!;

    public Node cast = null!;
    [Below, Prototype] public StoryLayer layerPrototype = null!;
    public float entranceSeconds = .3f;

    readonly List<StoryLayer> layers = [];
    Node? place;

    /// <summary>Those on stage, in the order of their entrance.</summary>
    public IReadOnlyList<StoryLayer> Layers => layers;

    public StoryLayer? LayerOf(StoryCharacter character) => layers.Find(layer => layer.Character == character);

    /// <summary>Brings somebody on, or moves them. Whoever stood in that slot leaves.</summary>
    public void Put(StoryCharacter character, StorySlot slot, FigureArt? art)
    {
        Dismiss(layer => layer.Slot == slot && layer.Character != character, entranceSeconds);
        if (LayerOf(character) is { } present)
        {
            present.MoveTo(slot, entranceSeconds);
            return;
        }
        layers.Add(layerPrototype.Copy(cast));
        layers[^1].Enter(character, slot, art, entranceSeconds);
    }

    /// <param name="character">Null for everybody.</param>
    public void Dismiss(StoryCharacter? character) => Dismiss(layer => character is null || layer.Character == character, entranceSeconds);

    public void ChangePlace(PlaceArt? art, float seconds)
    {
        var former = place;
        place = new Node("Place", places) { Alpha = 0 };
        // A click anywhere turns the page, and what takes it lies behind the stage.
        var scenery = place.Add<Scenery>();
        (scenery.Place, scenery.TakesInput) = (art, false);
        place.FadeTo(1, seconds);
        if (former is not null)
            Timers.After(seconds, former.Destroy).AddTo(this);
    }

    public void FadeOutAll(float seconds)
    {
        Dismiss(_ => true, seconds);
        place?.FadeTo(0, seconds).OnComplete(place.Destroy);
        place = null;
    }

    public void Shake(float seconds) => cast.Shake(seconds, ShakeStrength, vibrato: 24);

    void Dismiss(Predicate<StoryLayer> leaves, float seconds)
    {
        layers.FindAll(leaves).ForEach(layer => layer.Leave(seconds));
        layers.RemoveAll(leaves);
    }
}
