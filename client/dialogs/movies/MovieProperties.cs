namespace Pellox.Common;

public sealed class CommonMoviePlayerProperties : Properties
{
    /// <summary>The file on the device.</summary>
    public string? MovieRealPath { get => Get<string>("KeyMovieRealPath"); set => Set("KeyMovieRealPath", value); }

    /// <summary>With more than one, the player has buttons for the next and the previous.</summary>
    public IMovie[] Movies { get => Get<IMovie[]>("KeyMovieIds", []); set => Set("KeyMovieIds", value); }

    public int SelectId { get => Get<int>("KeySelectId"); set => Set("KeySelectId", value); }

    /// <summary>What is played counts as seen in the archive.</summary>
    public bool IsArchive { get => Get<bool>("KeyIsArchive"); set => Set("KeyIsArchive", value); }

    public bool IsHomeMovie { get => Get<int>("KeyIsHomeMovie") == 1; set => Set("KeyIsHomeMovie", value ? 1 : 0); }

    /// <summary>The second that a home movie shows when it has ended; 0 for none.</summary>
    public float StopSeekSeconds { get => Get<float>("KeyStopSeekSeconds"); set => Set("KeyStopSeekSeconds", value); }

    public Vector2? AspectRatio { get => Get<Vector2?>("KeyAspectRatio"); set => Set("KeyAspectRatio", value); }

    /// <summary>What the detail button of a home movie does. Without it the player closes at the movie's end.</summary>
    public Action? HomeDetailAction { get => Get<Action>("KeyHomeDetailAction"); set => Set("KeyHomeDetailAction", value); }
}

public sealed class CommonMovieDownloadProperties : Properties
{
    public string? MoviePath { get => Get<string>("KeyMoviePath"); set => Set("KeyMoviePath", value); }
    public bool IsTutorial { get => Get<int>("KeyIsTutorial") == 1; set => Set("KeyIsTutorial", value ? 1 : 0); }
}

public sealed class PopMovieDownloadProperties : Properties
{
    /// <summary>Set only once the file has arrived.</summary>
    public string? MovieRealPath { get => Get<string>("KeyMovieRealPath"); set => Set("KeyMovieRealPath", value); }

    public ButtonType ClickButtonType { get => Get<ButtonType>("KeyClickButtonType"); set => Set("KeyClickButtonType", value); }
}

public sealed class GetMovieProperties : Properties
{
    public int MovieId { get => Get<int>("KeyMovieIds"); set => Set("KeyMovieIds", value); }
}
