namespace Korvane.Engine;

/// <summary>From back to front.</summary>
public enum SortingLayer
{
    Background, BackCharacter, BackEffect, Default, UI, FrontCharacter, FrontEffect,
    FrontUI, FrontUIChat, FrontUIDialog, FrontTop, TutorialTop, ErrorAndMaintenance,
}

/// <summary>Sorts its object and all below it: by layer, then by order, then as they stand in the tree.</summary>
public sealed class Canvas : Component
{
    [Main] public SortingLayer Layer { get; set => Renderer.Change(ref field, value); } = SortingLayer.Default;
    public int Order { get; set => Renderer.Change(ref field, value); }

    /// <summary>Off, a canvas within another is sorted with that one.</summary>
    public bool OverrideSorting { get; set => Renderer.Change(ref field, value); } = true;

    /// <summary>With a name here it is not drawn on the screen, only by the cameras of that render layer.</summary>
    public string? RenderLayer { get; set => Renderer.Change(ref field, value); }
}
