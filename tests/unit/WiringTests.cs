/*
 * Reads the compiled client with Mono.Cecil and looks for links with a loose end: requests without
 * a handler, messages listened for but not published, and layout states that the code does not
 * know. For the messages, FindEnds goes through a method's calls and notes each publishing or
 * listening end with its broker. EndsOf keeps the result per method, and EndsHandedOn fills in the
 * message types that a generic helper leaves open.
 */
using System.Text.RegularExpressions;
using Korvane.Content;
using Korvane.Services;
using Mono.Cecil;
using Mono.Cecil.Cil;
using Pellox.Common;

namespace Korvane.Tests;

/// <summary>
/// Messages, requests and the states of a layout find their other end only at run time, so no compiler notices one that has none.
/// </summary>
public sealed class WiringTests : IDisposable
{
    // What a widget offers to any screen, although none has a use for it so far.
    static readonly string[] Offered =
    [
        "CommonFilterClearSelectedMessage", "OpenedMainUnitAvatarMessage", "PauseMoviePlayerMessage", "ScreenFlashMessage", "TouchScreen",
        "ChangePickUpInformationAvatarMessage", "IRemovePlayerEquipmentMessage", "UpdateAllUnitDeckMessage", "UpdatePresentBoxBadgeMessage",
    ];

    readonly ModuleDefinition client = ModuleDefinition.ReadModule(typeof(TapBlocker).Assembly.Location);
    readonly ModuleDefinition engine = ModuleDefinition.ReadModule(typeof(MainLoop).Assembly.Location);
    /// <summary>
    /// Filled by EndsOf while the methods are searched, so a helper with many callers is searched
    /// only once.
    /// </summary>
    readonly Dictionary<MethodDefinition, End[]> ends = [];

    IEnumerable<MethodDefinition> Methods => MethodsOf(client);

    [Fact]
    public void EveryRequestThatTheClientMakesHasAHandler()
    {
        // A request counts as made if it is constructed or handed to a generic method as a type
        // argument. Unhandled requests that the client does not make are no problem.
        var made = Methods.SelectMany(method => method.Body.Instructions).SelectMany(TypesMadeBy).Select(type => type.FullName).ToHashSet();
        List<string> unanswered = [.. Routes.Unhandled.Select(request => request.FullName!).Where(made.Contains)];
        Assert.True(unanswered is [], string.Join('\n', unanswered));
    }

    [Fact]
    public void EveryMessageThatIsListenedForIsPublishedOnTheSameBroker()
    {
        // Ends whose message is still a type parameter are left out here; they turn up with the
        // real type at the callers of the helper.
        var named = Methods.SelectMany(EndsOf).Where(end => !end.Message.ContainsGenericParameter).ToList();
        var published = named.Where(end => end.Publishes).ToLookup(end => end.Message.FullName, end => end.Broker);

        // An unknown broker on either side matches any. A listener on broker A is satisfied by a
        // publisher on A or on an unknown one, but not by one on B. A message that nobody
        // publishes finds an empty group and is reported.
        List<string> unheard = [..
            from end in named
            where !end.Publishes && !Offered.Contains(end.Message.Name)
            where !published[end.Message.FullName].Any(broker => broker is null || end.Broker is null || broker == end.Broker)
            select $"{end.Message.Name} on {end.Broker ?? "any broker"}"];
        Assert.True(unheard is [], string.Join('\n', unheard.Distinct().Order()));
    }

    [Fact]
    public void EveryStateThatALayoutNamesIsAWordOfTheCode()
    {
        // Notices number their styles.
        var known = new[] { client, engine }.SelectMany(WordsOf).Concat(["style2", "style3", "style4", "style5"]).ToHashSet();
        // Takes the word after an indented "when " or after "state=", up to the next white space.
        // A line with state=open therefore asks for the word open.
        List<string> unknown = [..
            from path in Directory.EnumerateFiles(Sources.PathOf("content/layouts"), "*.lay", SearchOption.AllDirectories)
            from line in File.ReadLines(path)
            from Match state in Regex.Matches(line, @"(?<=^\s+when |\sstate=)\S+")
            where !known.Contains(state.Value)
            select $"{Path.GetFileName(path)}: {line.Trim()}"];
        Assert.True(unknown is [], string.Join('\n', unknown));
    }

    public void Dispose()
    {
        client.Dispose();
        engine.Dispose();
    }

    /// <summary>
    /// Leaves out abstract and other bodiless methods, so callers can read Body without a check.
    /// </summary>
    static IEnumerable<MethodDefinition> MethodsOf(ModuleDefinition module) =>
        module.GetTypes().SelectMany(type => type.Methods).Where(method => method.HasBody);

    // A state may be called like the member of an enumeration, also in small letters.
    static IEnumerable<string> WordsOf(ModuleDefinition module) => MethodsOf(module)
        .SelectMany(method => method.Body.Instructions).Select(instruction => instruction.Operand).OfType<string>()
        .Concat(module.GetTypes().Where(type => type.IsEnum).SelectMany(type => type.Fields)
            .SelectMany(member => new[] { member.Name, member.Name.ToLowerInvariant() }));

    /// <summary>
    /// The guard lets only constructor calls through to the first case; other generic calls give
    /// their type arguments.
    /// </summary>
    static IEnumerable<TypeReference> TypesMadeBy(Instruction instruction) => instruction.Operand switch
    {
        MethodReference constructor when instruction.OpCode == OpCodes.Newobj => [constructor.DeclaringType],
        GenericInstanceMethod method => method.GenericArguments,
        _ => [],
    };

    // The empty entry ends the recursion of methods that call each other.
    End[] EndsOf(MethodDefinition method) => ends.TryAdd(method, []) ? ends[method] = [.. FindEnds(method)] : ends[method];

    /// <summary>
    /// Calls to helpers that are not generic add nothing, as the ends in those are found when the
    /// helper itself is searched.
    /// </summary>
    IEnumerable<End> FindEnds(MethodDefinition method)
    {
        // Imitates the evaluation stack for brokers alone, which works because the calls come in
        // the order of the instructions.
        Stack<string> brokers = [];
        foreach (var called in method.Body.Instructions.Select(instruction => instruction.Operand).OfType<MethodReference>())
        {
            // An instance method has the broker as its receiver, an extension method as a
            // parameter.
            var takesBroker = (called.HasThis && IsBroker(called.DeclaringType)) || called.Parameters.Any(IsBroker);
            // Popped even if the call turns out to be no end, or a later call would be given this
            // broker. With none on the stack the name stays null.
            var broker = takesBroker && brokers.TryPop(out var named) ? named : null;
            // A static getter of class A pushes "A". A following Publish of message M pops it and
            // yields M, publishing, on A. Other generic calls on the broker with a single type
            // argument count as listening.
            if (!called.HasThis && IsBroker(called.ReturnType))
                brokers.Push(called.DeclaringType.Name);
            else if (IsBroker(called.DeclaringType) && called is GenericInstanceMethod { GenericArguments: [var message] })
                yield return new(message, called.Name.StartsWith(nameof(Broker.Publish), StringComparison.Ordinal), broker);
            else if (called.DeclaringType.Scope == client && called.Resolve() is { HasBody: true } helper)
                foreach (var end in EndsHandedOn(helper, called))
                    yield return end with { Broker = end.Broker ?? broker };
        }
    }

    // A generic helper, or the closure of one, leaves it to its caller to name the message.
    IEnumerable<End> EndsHandedOn(MethodDefinition helper, MethodReference call) =>
        (call as IGenericInstance ?? call.DeclaringType as IGenericInstance) is not { GenericArguments: var arguments } ? [] :
        from end in EndsOf(helper)
        let parameter = end.Message as GenericParameter
        where parameter?.Position < arguments.Count
        select end with { Message = arguments[parameter.Position] };

    /// <summary>
    /// Compares just the name, so references from either module match without being resolved.
    /// </summary>
    static bool IsBroker(TypeReference type) => type.Name == nameof(Broker);

    static bool IsBroker(ParameterDefinition parameter) => IsBroker(parameter.ParameterType);

    /// <param name="Broker">The class that keeps it; none if the code is handed its broker.</param>
    sealed record End(TypeReference Message, bool Publishes, string? Broker);
}
