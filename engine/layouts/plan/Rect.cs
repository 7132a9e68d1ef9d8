/*
 * Gives Node a computed Rect property by extension, with no field behind it.
 */
namespace Korvane.Engine.Compiling;

sealed class Rect;

static class NodeRect
{
    extension(Node node)
    {
        public Rect Rect => new();
    }
}
