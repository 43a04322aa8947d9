/*
 * Finds by reflection which public members of a class templates may write, and wraps them as
 * Member objects that get, set and copy through delegates. Of builds one set for a class and keeps
 * it. The constructor walks the class and its bases, Make decides whether a member qualifies, and
 * MakeTyped builds its accessors. Find and Copy then work on the finished tables.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Reflection;
using System.Reflection.Emit;

/// <summary>
/// What templates can write of a class, and copies take over: public fields and properties of types that have a written
/// form. Facts about code: found with reflection at the first use of a class, plain calls after that.
/// </summary>
internal sealed class MemberSet
{
    private static readonly ConcurrentDictionary<Type, MemberSet> Sets = new();

    private readonly Dictionary<string, Member> byName = new(StringComparer.OrdinalIgnoreCase);
    private readonly Member[] members;
    private readonly Lazy<Member[]> required;

    private MemberSet(Type type)
    {
        var found = new List<Member>();
        var neverNone = new List<Member>();
        var nullability = new NullabilityInfoContext();
        var classes = new Stack<Type>();
        // The stack turns the order round: for C derived from B derived from A, the members of A
        // come first, then B, then C.
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            classes.Push(at);
        }

        foreach (var at in classes)
        {
            const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
            foreach (var info in at.GetMembers(Own))
            {
                // A name already found in a base class, in whatever case, is passed over in the
                // derived one. The order number is the member's place in the finished list, as
                // rejected members don't raise it.
                if (!byName.ContainsKey(info.Name) && Make(info, found.Count) is { } member)
                {
                    found.Add(member);
                    byName.Add(member.Name, member);
                    if (member is not EventMember && IsNeverNone(info, nullability))
                    {
                        neverNone.Add(member);
                    }
                }
            }
        }

        members = [.. found];
        // Waits until Required is asked for, because it has to make an object of the class. A
        // non-nullable string that starts as "" is not required; one that starts as null is.
        required = new(() =>
            neverNone.Count > 0 && Activator.CreateInstance(type) is { } fresh
                ? [.. neverNone.FindAll(member => member.IsNone(fresh))]
                : []);
    }

    /// <summary>What a template must write: the members that may not be none, and are none in a new object.</summary>
    public IReadOnlyList<Member> Required => required.Value;

    public IEnumerable<string> Names => byName.Keys;

    public static MemberSet Of(Type type) => Sets.GetOrAdd(type, static type => new MemberSet(type));

    public static Type? ItemType(Type list) =>
        list.IsArray ? list.GetElementType()
        : list.IsGenericType && list.GetGenericTypeDefinition() == typeof(List<>) ? list.GetGenericArguments()[0]
        : null;

    public Member? Find(string name) => byName.GetValueOrDefault(name);

    public void Copy(object source, object target, CopyMap map)
    {
        foreach (var member in members)
        {
            member.Copy(source, target, map);
        }
    }

    /// <summary>
    /// Value types can't be null and drop out, as does code compiled without nullable annotations,
    /// whose state is unknown.
    /// </summary>
    private static bool IsNeverNone(MemberInfo info, NullabilityInfoContext nullability) =>
        (info is PropertyInfo property ? nullability.Create(property) : nullability.Create((FieldInfo)info))
            is { Type.IsValueType: false, ReadState: NullabilityState.NotNull };

    private static Member? Make(MemberInfo info, int order)
    {
        if (info.IsDefined(typeof(NotAuthoredAttribute)))
        {
            return null;
        }

        Type type;
        switch (info)
        {
            case PropertyInfo { GetMethod.IsPublic: true } property when property.GetIndexParameters().Length == 0:
                type = property.PropertyType;
                // An event needs no setter, since wiring is added to the event object already
                // there. Any other property needs a public one.
                if (!typeof(IAuthoredEvent).IsAssignableFrom(type) && property.SetMethod?.IsPublic != true)
                {
                    return null;
                }

                break;
            case FieldInfo { IsInitOnly: false } field:
                type = field.FieldType;
                break;
            // Read-only fields are accepted for events alone, for the same reason.
            case FieldInfo field when typeof(IAuthoredEvent).IsAssignableFrom(field.FieldType):
                type = field.FieldType;
                break;
            default:
                return null;
        }

        // The types are known at run time only, so the generic method is closed over them here.
        // The owner is the declaring class, which may be a base of the class being examined.
        return (Member?)Call(nameof(MakeTyped), [info.DeclaringType!, type], info, order);
    }

    private static Member? MakeTyped<TOwner, T>(MemberInfo info, int order) where TOwner : class
    {
        Func<object, T> get;
        Action<object, T>? set = null;
        if (info is PropertyInfo property)
        {
            var read = property.GetMethod!.CreateDelegate<Func<TOwner, T>>();
            get = owner => read((TOwner)owner);
            if (property.SetMethod is { IsPublic: true } setter)
            {
                var write = setter.CreateDelegate<Action<TOwner, T>>();
                set = (owner, value) => write((TOwner)owner, value);
            }
        }
        else
        {
            // One delegate returns a reference to the field itself, so it serves for both reading
            // and writing.
            var place = PlaceOf<T>((FieldInfo)info);
            get = owner => place(owner);
            set = (owner, value) => place(owner) = value;
        }

        if (typeof(IAuthoredEvent).IsAssignableFrom(typeof(T)))
        {
            // The first type argument is the type of the value that a wired method is matched
            // against; an event without one has none.
            var value = typeof(T).IsGenericType ? typeof(T).GetGenericArguments()[0] : null;
            return new EventMember(info.Name, order, value, owner => (IAuthoredEvent?)get(owner));
        }

        // A type without a written form gives null, and the member is left out. The setter is not
        // null here: fields get one above, and Make turned away other properties without a public
        // setter.
        return ValueForm<T>.Known is { } form ? new Member<T>(info.Name, order, get, set!, form) : null;
    }

    /// <summary>
    /// Emits the body "return ref ((Owner)argument).field", as reflection's own GetValue and
    /// SetValue would box values and be slower.
    /// </summary>
    private static FieldPlace<T> PlaceOf<T>(FieldInfo field)
    {
        var method = new DynamicMethod(field.Name, typeof(T).MakeByRefType(), [typeof(object)], field.DeclaringType!, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Castclass, field.DeclaringType!);
        code.Emit(OpCodes.Ldflda, field);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<FieldPlace<T>>();
    }

    /// <summary>
    /// Without this flag a failure in the called method would arrive wrapped in a
    /// TargetInvocationException.
    /// </summary>
    private static object? Call(string method, Type[] types, params object[] arguments) =>
        typeof(MemberSet).GetMethod(method, BindingFlags.NonPublic | BindingFlags.Static)!.MakeGenericMethod(types)
            .Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);

    private delegate ref T FieldPlace<T>(object owner);
}
