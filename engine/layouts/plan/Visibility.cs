namespace Korvane.Engine.Compiling;

/// <summary>Lets a state hide an object the way it sets any other member.</summary>
sealed record Visibility(Node Node)
{
    public static Member Member { get; } = Kind.Of(typeof(Visibility))[nameof(Hidden)]!;

    public bool Hidden
    {
        get => !Node.ActiveSelf;
        set => Node.SetActive(!value);
    }
}
