namespace Korvane.Painter;

/// <summary>Sets up one plate from back to front: a ground, then people and things, by their feet and their middles.</summary>
sealed partial class Stagehand(Gouache brush, int seed)
{
    const float Width = Places.Width, Height = Places.Height;

    readonly Random dice = new(seed);

    public Gouache Brush => brush;

    /// <summary>The town's own pieces, in the light of the ground that was last laid.</summary>
    public Scenery Scenery { get; private set; } = new(brush, Air.Dusk, seed);

    /// <summary>One of the town's places, perhaps from nearer. The part that is seen lies between 0 and 1, across and down.</summary>
    public void In(string name, Air? air = null, float zoom = 1, float across = .5f, float down = 1) =>
        Lay(Places.All[name] with { Air = air ?? Places.All[name].Air }, zoom, across, down);

    /// <summary>The same from nearer, with the place's ground brought to the foot of the plate, where people will stand.</summary>
    public void OnTheGroundOf(string name, Air air, float zoom, float across) =>
        In(name, air, zoom, across, Math.Clamp((Places.All[name].Footing * zoom - Height + 40) / (Height * (zoom - 1)), 0, 1));

    public void AtSea(Air air, float horizon, float moonX, bool seesTown = true) => Lay(air, scenery =>
    {
        scenery.Sky(Width, horizon, moonX, 130, 52);
        scenery.Cloud(Width - moonX, 120, 1.9f, .6f);
        if (seesTown)
            scenery.Row(-20, Width + 20, horizon + 2, 46, 64, .7f);
        scenery.Water(0, Width, horizon, Height - horizon, moonX - 14, moonX + 14, 200, 520, 1140);
    });

    public void OverTheRoofs(Air air, float moonX, float moonY, float moonRadius) => Lay(air, scenery =>
    {
        scenery.Sky(Width, 680, moonX, moonY, moonRadius);
        scenery.Row(-20, Width + 20, 690, 50, 70, .7f);
        scenery.Row(-30, Width + 40, 820, 110, 130, .3f);
    });

    public void Indoors(string wall, string floor = "#A0694F") => Lay(Air.Dusk, scenery =>
    {
        scenery.Planks(wall, 0, 580);
        scenery.Floor(floor, 570);
    });

    /// <param name="lean">Degrees, clockwise about the feet.</param>
    /// <param name="isAloft">Off the ground, so without a shadow or a pet.</param>
    public void Put(
        string id, float x, float y, float scale, Mood mood = Mood.Happy, float lean = 0, bool strikes = false, bool mirrored = false,
        bool isAloft = false)
    {
        var actor = World.Actors.First(one => one.Id == id);
        if (actor is Performer performer)
        {
            var look = isAloft ? performer.Look with { Pet = Pet.None } : performer.Look;
            actor = performer with { Look = look, Pose = strikes ? Pose.Strike : Pose.Stand };
        }
        if (!isAloft)
            brush.Ground(x, y - 2, 230 * scale, 40 * scale, .62f);
        using (brush.At(x, y, lean, mirror: mirrored))
            Portraits.Stand(brush, actor, 0, 0, scale, mood, shadow: false);
    }

    /// <summary>Several side by side, evenly between two points, each leaning a little in their own way.</summary>
    public void Crowd(string ids, float left, float right, float y, float scale, Mood mood = Mood.Happy, float sway = 4)
    {
        var people = ids.Split(' ');
        foreach (var (index, id) in people.Index())
        {
            var x = float.Lerp(left, right, index / (people.Length - 1f));
            Put(id, x, y + index % 2 * 24 * scale, scale, mood, lean: Between(-sway, sway));
        }
    }

    public void Thing(string icon, float x, float y, float size, float degrees = 0) => Icons.Draw(brush, icon, x, y, size, degrees);

    /// <summary>Things in the air, along a curve, that grow from the first size to the last.</summary>
    public void Stream(string icons, Knot from, Knot bend, Knot to, int count, float firstSize, float lastSize)
    {
        var names = icons.Split(' ');
        foreach (var (index, point, size) in Along(from, bend, to, count, firstSize, lastSize))
            Thing(names[index % names.Length], point.X, point.Y, size, Between(-30, 30));
    }

    /// <summary>A song on its way, in the colours of the lamps.</summary>
    public void Tune(Knot from, Knot bend, Knot to, int count = 12, float firstSize = 36, float lastSize = 64)
    {
        foreach (var (index, point, size) in Along(from, bend, to, count, firstSize, lastSize))
            Note(point.X, point.Y, size, Lamps[index % Lamps.Length]);
    }

    public void Note(float x, float y, float size, SKColor colour)
    {
        brush.Glow(x, y, size * 1.3f, colour, .6f);
        using (brush.At(x, y, Between(-20, 20)))
            brush.Note(0, 0, size / 42, colour);
    }

    /// <summary>A mound on the ground, filled from its top so that the nearer things cover the farther.</summary>
    public void Heap(string icons, float x, float y, int rows, float size)
    {
        var names = icons.Split(' ');
        brush.Ground(x, y, rows * size * .45f, size * .3f);
        for (var row = 0; row < rows; row++)
        {
            for (var place = 0; place <= row; place++)
            {
                var (left, top) = (x + (place - row / 2f) * size * .68f, y - (rows - row - .3f) * size * .48f);
                Thing(names[dice.Next(names.Length)], left + Between(-6, 6), top, size, Between(-24, 24));
            }
        }
    }

    public void Line(string icons, float left, float right, float y, float size)
    {
        var names = icons.Split(' ');
        foreach (var (index, name) in names.Index())
            Thing(name, float.Lerp(left, right, index / (names.Length - 1f)), y, size, Between(-5, 5));
    }

    float Between(float low, float high) => float.Lerp(low, high, dice.NextSingle());

    IEnumerable<(int Index, SKPoint Point, float Size)> Along(Knot from, Knot bend, Knot to, int count, float firstSize, float lastSize)
    {
        for (var index = 0; index < count; index++)
        {
            var along = index / (count - 1f);
            var size = float.Lerp(firstSize, lastSize, along);
            float At(float start, float middle, float end) =>
                float.Lerp(float.Lerp(start, middle, along), float.Lerp(middle, end, along), along) + Between(-.55f, .55f) * size;
            yield return (index, new(At(from.X, bend.X, to.X), At(from.Y, bend.Y, to.Y)), size);
        }
    }

    void Lay(Air air, Action<Scenery> compose) => Lay(new Place((_, scenery) => compose(scenery), air, seed), 1, 0, 0);

    void Lay(Place place, float zoom, float across, float down)
    {
        place.Lay(brush, SKRect.Create(Width * (1 - zoom) * across, Height * (1 - zoom) * down, Width * zoom, Height * zoom));
        (Scenery, brush.LineWidth) = (new(brush, place.Air, seed), 3.4f);
    }
}
