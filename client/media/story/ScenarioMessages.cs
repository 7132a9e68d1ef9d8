namespace Pellox.Scenario;

/// <summary>A command of the scene has finished.</summary>
public readonly record struct AdvEndCommand;

/// <summary>A tap has reached the scene.</summary>
public readonly record struct AdvTapped;

public readonly record struct AdvScenarioEndMessage;

/// <summary>The scene's movie has ended, failed or been skipped.</summary>
public readonly record struct EndMovieMessage;

/// <summary>Place and characters are to fade away.</summary>
public readonly record struct FadeOutAllMessage;
