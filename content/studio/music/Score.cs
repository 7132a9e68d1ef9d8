namespace Korvane.Studio;

/// <summary>A piece as it is written. Times and lengths are steps of the bar.</summary>
sealed class Score(string name)
{
    public string Name => name;
    public Key Key { get; set; } = Key.Parse("C", "major");

    /// <summary>Steps in a bar.</summary>
    public int Meter { get; set; } = 4;

    /// <summary>Steps in a beat.</summary>
    public int Beat { get; set; } = 1;

    public double Tempo { get; set; } = 120;

    /// <summary>The share of a step that its first half takes.</summary>
    public double Swing { get; set; } = .5;

    /// <summary>How much the bars of a phrase differ in length.</summary>
    public double Sway { get; set; }

    public double RoomSize { get; set; } = 1;
    public List<Part> Parts { get; } = [];

    /// <summary>The sections in the order in which they are played.</summary>
    public List<(Section Section, int FirstBar)> Form { get; } = [];

    /// <summary>None for a piece that ends.</summary>
    public int? LoopBar { get; set; }

    public List<(double At, Chord Chord)> Chords { get; } = [];
    public int Bars => Form.Sum(entry => entry.Section.Bars);

    public Chord ChordAt(double at) => Chords.FindLast(change => change.At <= at + Mark.Tolerance).Chord;
}

sealed class Section(string name)
{
    public const string ChordLine = "chords";

    public string Name => name;

    /// <summary>The bars of each part, and of the chords.</summary>
    public Dictionary<string, List<string>> Lines { get; } = [];

    /// <summary>The share of the tempo that is left in its last bar.</summary>
    public double Slow { get; set; } = 1;

    public int Bars => Lines.GetValueOrDefault(ChordLine)?.Count ?? throw new FormatException($"The section {name} has no chords.");
}

sealed record Part(string Name, Instrument Player, Dictionary<string, double> Settings)
{
    public List<Mark> Marks { get; } = [];
    public bool IsLead => Get("lead", 0) > 0;
    public double Far => Get("far", .3);

    public double Get(string setting, double otherwise) => Settings.GetValueOrDefault(setting, otherwise);
}

/// <summary>A note as it is written.</summary>
/// <param name="Order">Counts through a strummed chord.</param>
readonly record struct Mark(double At, double Length, int Pitch, double Level, string Signs, int Voice, int Order, char Letter)
{
    /// <summary>Thirds of a step do not add up exactly.</summary>
    public const double Tolerance = 1e-6;

    public double End => At + Length;
}
